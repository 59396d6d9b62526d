/*
 * Draws the points cards, an optional block of texts with a link, and a slanted edge at the
 * bottom. The loyalty data comes from the store, and its tier code picks the colours and the star,
 * while the caller supplies the contents.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { AngledEdge } from '@/components/shared/AngledEdge';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { Icon } from '@/components/shared/Icon';
import { getLoyaltyColours } from '@/components/shared/loyaltyColours';
import { PointCards } from '@/components/shared/PointCards';
import type { PointCardsProps } from '@/components/shared/PointCards';
import { Colours } from '@/components/shared/tokens';
import { Touchable } from '@/components/shared/Touchable';
import { useAppSelector } from '@/core/store/hooks';
import { TierStar } from '@/screens/loyalty/components/TierStar';

import { EDGE_HEIGHT } from '../edgeHeight';
import { SPARK_SIZE, styles } from './LoyaltyHeader.styles';

type LoyaltyHeaderProps = {
  pointsContent: PointCardsProps['content'];
  headerContent?: {
    heading?: string;
    /**
     * A string is wrapped in text of the tier's colour. Another node is rendered as it is, so it
     * has to bring its own colour.
     */
    text?: ReactNode;
    link?: { text: string; onPressHandler: () => void };
  };
  /** The colour below the header, which rises into its slanted edge. */
  colourBelow?: string;
  /**
   * Goes into the link's test ID only: `points` gives `LoyaltyHeader_points-link`, and without it
   * the ID is `LoyaltyHeader_link`.
   */
  testID?: string;
};

/** The member's points in the colours of the tier, at the top of the club's screens. */
export function LoyaltyHeader({
  pointsContent,
  headerContent,
  colourBelow = Colours.Greyscale.White,
  testID,
}: LoyaltyHeaderProps) {
  const loyalty = useAppSelector(state => state.user.account?.profile?.loyalty);
  // Guests and accounts without loyalty data get no header at all, not even the edge.
  if (!loyalty) return null;

  const tierCode = loyalty.tier?.tierCode;
  const { accentColor, backgroundColor, color } = getLoyaltyColours(tierCode);
  const { heading, text, link } = headerContent ?? {};
  // The edge lies outside the coloured box and is pinned to the bottom of the outer view, over the
  // box's bottom padding of the same height. An empty `headerContent` object still renders the
  // padded content box.
  return (
    <View>
      <View style={[styles.header, { backgroundColor }]}>
        <TierStar tierCode={tierCode} size={SPARK_SIZE} style={styles.spark} />
        <PointCards content={pointsContent} cardColor={accentColor} textColor={color} />
        {headerContent && (
          <View style={styles.content}>
            {heading && (
              <CorvantaText variant="BodyLBold" colour={color} margin={0}>
                {heading}
              </CorvantaText>
            )}
            {typeof text === 'string' ? (
              <CorvantaText colour={color} margin={0}>
                {text}
              </CorvantaText>
            ) : (
              text
            )}
            {link && (
              <Touchable
                role="link"
                testID={`LoyaltyHeader_${testID ? `${testID}-` : ''}link`}
                style={styles.link}
                onPress={() => link.onPressHandler()}
              >
                <CorvantaText variant="BodyLBold" colour={color} margin={0} style={styles.linkText}>
                  {link.text}
                </CorvantaText>
                <Icon icon="arrowInCircleRightFilled" color={color} />
              </Touchable>
            )}
          </View>
        )}
      </View>
      <View aria-hidden style={styles.edge}>
        <AngledEdge colour={colourBelow} height={EDGE_HEIGHT} />
      </View>
    </View>
  );
}
