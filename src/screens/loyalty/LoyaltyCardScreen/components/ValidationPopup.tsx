/*
 * Shows a smaller copy of the card above a running animation while isShown is true. The animation
 * stays mounted all the time and only changes its layer and whether it plays, whereas the copy is
 * mounted just for the hold. Neither takes touches, so they don't block the bar that is being
 * held.
 */
import { Image, ImageBackground, StyleSheet, useWindowDimensions, View } from 'react-native';

import { isAndroid } from '@/config/device';
import { VectorAnimation } from '@/platform/animation';
import type { CardFront } from '@/screens/loyalty/cardTypes';

import { NameAndNumber, Validity } from './CardTexts';
import type { CardOwner } from './CardTexts';

/**
 * Duration of one round of the animation, in milliseconds.
 */
const ROUND_MS = 5000;

type ValidationPopupProps = CardOwner & { card: CardFront; isShown: boolean };

/** The moving light proves to staff that the card isn't a screenshot. */
export function ValidationPopup({ card, isShown, ...owner }: ValidationPopupProps) {
  // The copy is sized from the window: on one of 400 by 800 it is 360 wide and 528 high, and
  // starts about 56 from the top.
  const { width, height } = useWindowDimensions();
  return (
    <>
      {/* Waits behind the card, so that the animation is ready when the bar is pressed. */}
      <View style={[styles.overlay, isShown ? styles.inFront : styles.behind]}>
        <VectorAnimation
          document={card.animationSrc}
          roundMs={ROUND_MS}
          isPlaying={isShown}
          style={StyleSheet.absoluteFill}
        />
      </View>
      {isShown && (
        <View testID="validationPopup" style={[styles.popupWrap, { top: 0.070422535211 * height }]}>
          <ImageBackground
            source={card.cardBackground}
            resizeMode="stretch"
            imageStyle={isAndroid && styles.rounded}
            style={{ width: 0.9 * width, height: 0.66 * height }}
          >
            <View style={styles.row}>
              <Image source={card.cardTypeImg} />
            </View>
            <View style={styles.row}>
              <NameAndNumber card={card} {...owner} />
            </View>
            <View style={styles.row}>
              <Validity card={card} {...owner} />
            </View>
          </ImageBackground>
        </View>
      )}
    </>
  );
}

/**
 * The layers go from -1 for the waiting animation over 10 for the playing one to 100 for the copy.
 * Elevation rises in the same order, because on Android it also affects which view is drawn on
 * top. Keep both in step when changing one.
 */
const styles = StyleSheet.create({
  overlay: {
    ...StyleSheet.absoluteFill,
    backgroundColor: 'rgba(0, 0, 0, 0.8)',
    pointerEvents: 'none',
  },
  behind: { zIndex: -1, elevation: 0 },
  inFront: { zIndex: 10, elevation: 1 },
  popupWrap: {
    position: 'absolute',
    alignSelf: 'center',
    zIndex: 100,
    elevation: 2,
    borderRadius: 10,
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  rounded: { borderRadius: 10 },
  row: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
