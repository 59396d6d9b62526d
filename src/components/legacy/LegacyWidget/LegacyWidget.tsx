/*
 * Draws a picture tile with header, content and call to action stacked in one column, and an
 * optional image pinned to the lower right corner. One callback goes to both the surrounding
 * container and the button, so either press leads to the same action. Header, content and both
 * kinds of terms share the colour chosen by the caller, while the button takes its look from its
 * own type.
 */
import type { ReactNode } from 'react';
import { Image, ImageBackground, StyleSheet, View } from 'react-native';
import type { ImageSourcePropType } from 'react-native';

import { fill } from '@/components/legacy/fill';
import { BUTTON_SIZES, BUTTON_TYPES, LegacyButton } from '@/components/legacy/LegacyButton';
import type { ButtonType } from '@/components/legacy/LegacyButton/constants';
import { LegacyCorvantaText } from '@/components/legacy/LegacyCorvantaText';
import { TEXT_COLOUR_PRIMARY } from '@/components/legacy/theme';
import { WidgetContainer } from '@/components/legacy/WidgetContainer';

type LegacyWidgetProps = {
  backgroundImg: ImageSourcePropType;
  headerText: string;
  ctaText: string;
  /** Called for the tile and for its button. */
  ctaFunc: () => void;
  textColour?: string;
  /**
   * Widens the header from 60% to 100% of the tile. The wider style comes second in the array, so
   * its width wins.
   */
  headerIsFullWidth?: boolean;
  /**
   * Without it no text is drawn, but the block around it stays with its minimum height of 20 and
   * its margin of 15, so the header and the button keep their distance.
   */
  content?: ReactNode;
  contentTerms?: string;
  buttonType?: ButtonType;
  /**
   * The number that requiring an image yields. It is compared with undefined, so a 0 would still
   * be drawn.
   */
  footerImg?: number;
  footerTerms?: string;
};

/** A promotional tile on top of a picture. */
export function LegacyWidget({
  backgroundImg,
  headerText,
  ctaText,
  ctaFunc,
  textColour = TEXT_COLOUR_PRIMARY,
  headerIsFullWidth = false,
  content,
  contentTerms,
  buttonType = BUTTON_TYPES.WHITE_GHOST,
  footerImg,
  footerTerms,
}: LegacyWidgetProps) {
  // Placed last in each style array, so that it overrides a colour set earlier in the array.
  const colour = { color: textColour };
  return (
    <WidgetContainer onPress={ctaFunc}>
      <ImageBackground
        source={backgroundImg}
        resizeMode="cover"
        imageStyle={styles.picture}
        style={styles.tile}
      >
        <View style={[styles.header, headerIsFullWidth && styles.fullWidth]}>
          <LegacyCorvantaText fontType="secondaryBold" style={[styles.headerText, colour]}>
            {headerText.toUpperCase()}
          </LegacyCorvantaText>
        </View>
        <View style={styles.content}>
          {content && (
            <LegacyCorvantaText style={[styles.contentText, colour]}>{content}</LegacyCorvantaText>
          )}
          {contentTerms && (
            <LegacyCorvantaText style={[styles.contentTerms, colour]}>
              {contentTerms}
            </LegacyCorvantaText>
          )}
        </View>
        <View style={!footerTerms && styles.aboveEdge}>
          <View style={styles.button}>
            <LegacyButton
              accessibilityLabel={ctaText}
              onPress={ctaFunc}
              type={buttonType}
              size={BUTTON_SIZES.SMALL}
            >
              {ctaText}
            </LegacyButton>
          </View>
          {footerTerms && (
            <LegacyCorvantaText style={[styles.footerTerms, colour]}>
              {footerTerms}
            </LegacyCorvantaText>
          )}
        </View>
        {footerImg !== undefined && (
          <Image source={footerImg} resizeMode="stretch" style={styles.footerImage} />
        )}
      </ImageBackground>
    </WidgetContainer>
  );
}

/**
 * The bottom padding of 10 and the 5 of `aboveEdge` put a button without footer terms 15 above the
 * edge, level with the footer image at `bottom: 15`. The footer image is out of the flow and adds
 * no height to the tile.
 */
const styles = StyleSheet.create({
  tile: {
    minHeight: 180,
    borderRadius: 4,
    overflow: 'hidden',
    paddingHorizontal: 15,
    paddingTop: 15,
    paddingBottom: 10,
  },
  picture: { width: '100%', height: '100%', borderRadius: 4 },
  header: { width: '60%', marginBottom: 5 },
  fullWidth: { width: '100%' },
  headerText: { fontSize: 18, lineHeight: 22 },
  content: { ...fill, width: '60%', marginBottom: 15, minHeight: 20 },
  contentText: { minHeight: 55 },
  contentTerms: { fontSize: 12, paddingTop: 5 },
  aboveEdge: { marginBottom: 5 },
  button: { alignSelf: 'flex-start' },
  footerTerms: { width: '60%', fontSize: 14, paddingTop: 10 },
  footerImage: { position: 'absolute', bottom: 15, right: 15 },
});
