/*
 * Draws a bordered card with a title and a text, and adds a picture above or a link below only if
 * the content has them. It keeps no state: a press goes straight to the action in the content.
 */
import { Image, StyleSheet, View } from 'react-native';
import type { ImageSourcePropType } from 'react-native';

import { toCamelCase } from '@/components/shared/camelCase';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { Icon } from '@/components/shared/Icon';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import { Touchable } from '@/components/shared/Touchable';

export type CtaCardProps = {
  content: {
    title: string;
    image?: ImageSourcePropType;
    copy: string;
    /**
     * The external flag changes only the icon; where the press leads is up to the action.
     */
    link?: { text: string; external?: boolean; action: () => void };
  };
};

const { BlueShade20 } = Colours.Shades;

/**
 * The picture also decides the title's style, which is smaller beneath a picture. The link's test
 * ID comes from the title, so two cards with the same title on one screen share an ID, and a new
 * title changes it.
 */
export const CtaCard = ({ content: { title, image, copy, link } }: CtaCardProps) => (
  <View style={styles.card}>
    {image && <Image source={image} resizeMethod="scale" style={styles.image} />}
    <View style={styles.texts}>
      <CorvantaText
        role="heading"
        variant={image ? 'FunctionalHeadingXS' : 'BrandSemiHeadingS'}
        colour={Colours.Core.CoreNavy}
        margin={spaceTokens.xs}
      >
        {title}
      </CorvantaText>
      <CorvantaText>{copy}</CorvantaText>
      {link && (
        <Touchable
          testID={`CtaCard_link-${toCamelCase(title)}`}
          onPress={() => link.action()}
          style={styles.link}
        >
          <CorvantaText variant="BodyLBold" colour={BlueShade20} style={styles.linkText}>
            {link.text}
          </CorvantaText>
          <Icon icon={link.external ? 'link' : 'arrowInCircleRightFilled'} color={BlueShade20} />
        </Touchable>
      )}
    </View>
  </View>
);

/**
 * The hidden overflow clips the picture to the card's rounded corners. The link is only as wide as
 * its content, and its text may shrink, so a long text wraps instead of pushing the icon out of
 * the card.
 */
const styles = StyleSheet.create({
  card: {
    marginBottom: spaceTokens.m,
    borderWidth: 1,
    borderColor: Colours.Greyscale.CloudGrey,
    borderRadius: 8,
    overflow: 'hidden',
  },
  image: { width: '100%', height: 147 },
  texts: { padding: spaceTokens.m },
  link: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaceTokens.xs,
    marginTop: spaceTokens.m,
  },
  linkText: { flexShrink: 1 },
});
