/*
 * Lays out the front of the card over the full window, with a bar at the foot to press and hold.
 * One flag, showCard, follows the press: it removes the benefits button, brings the
 * ValidationPopup forward and is passed on to the parent through onHold. The owner's texts are
 * handed unchanged to both the card and the popup. Vertical distances are worked out from the
 * window's height by getSizes.
 */
import { useState } from 'react';
import { Image, ImageBackground, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import tapIcon from '@/assets/tapIcon.png';
import { LegacyCorvantaText } from '@/components/legacy';
import { BACKGROUND_COLOUR_PRIMARY_DARK, COLOUR_TERTIARY } from '@/components/legacy/theme';
import { smallDeviceHeight } from '@/components/shared/device';
import { Touchable } from '@/components/shared/Touchable';
import { i18n, uppercaseI18n } from '@/localisation';
import type { CardFront } from '@/screens/loyalty/cardTypes';

import { NameAndNumber, Validity } from './CardTexts';
import type { CardOwner } from './CardTexts';
import { ValidationPopup } from './ValidationPopup';

type LoyaltyCardProps = CardOwner & {
  card: CardFront;
  /** Missing if the card has no back. */
  showCardBenefits?: () => void;
  /**
   * Gets true when the press begins and false when it ends.
   */
  onHold: (showCard: boolean) => void;
};

/** The card fills the phone. While the bar at its foot is held, it lies above moving light. */
export function LoyaltyCard({ card, showCardBenefits, onHold, ...owner }: LoyaltyCardProps) {
  const [showCard, setShowCard] = useState(false);
  const { bottom } = useSafeAreaInsets();
  // The bottom inset is taken off first, as the bar covers that strip with its own padding.
  const sizes = getSizes(useWindowDimensions().height - bottom);

  // Takes the new state instead of toggling it. If the end of a press gets lost, the next press
  // still shows the card, and the next release hides it.
  const hold = (isHeld: boolean) => {
    setShowCard(isHeld);
    onHold(isHeld);
  };

  // The bar stays mounted during the hold, as it has to receive the pressOut that ends it. Its
  // height includes the bottom inset and its padding takes the same amount away again, so icon and
  // text stay centred above the inset. The benefits button is dimmed and disabled when there is no
  // back to show.
  return (
    <View style={styles.outerWrap}>
      <ImageBackground
        source={card.cardBackground}
        resizeMode="stretch"
        style={styles.imageBackgroundStyle}
      >
        <Image
          source={card.cardTypeImg}
          resizeMode="contain"
          style={[styles.cardTypeImg, sizes.cardTypeImg]}
        />
        <View style={[styles.nameWrap, sizes.nameWrap]}>
          <NameAndNumber card={card} {...owner} />
        </View>
        <View style={sizes.validityWrap}>
          <Validity card={card} {...owner} />
        </View>
        {!showCard && (
          <Touchable
            testID="cardBenefits"
            aria-label={i18n.t('clubcard.text.cardbenefits')}
            disabled={!showCardBenefits}
            onPress={showCardBenefits}
            style={[
              styles.cardBenefitsWrap,
              sizes.cardBenefitsWrap,
              { borderColor: card.colourScheme },
              !showCardBenefits && styles.disabled,
            ]}
          >
            <LegacyCorvantaText
              fontType="medium"
              style={[styles.cardBenefitsText, { color: card.colourScheme }]}
            >
              {uppercaseI18n('clubcard.text.cardbenefits')}
            </LegacyCorvantaText>
            <Image source={card.discountsChevron} />
          </Touchable>
        )}
      </ImageBackground>
      <Touchable
        testID="tapAndHold"
        aria-label={i18n.t('clubcard.text.tapandhold')}
        pressedOpacity={1}
        onPressIn={() => hold(true)}
        onPressOut={() => hold(false)}
        // Otherwise the browser's context menu would end a long press.
        onLongPress={() => undefined}
        style={[
          styles.tapAndHoldWrap,
          { height: sizes.tapAndHold + bottom, paddingBottom: bottom },
        ]}
      >
        <Image source={tapIcon} style={styles.tapAndHoldImage} />
        <LegacyCorvantaText fontType="medium" center style={styles.tapAndHoldText}>
          {uppercaseI18n('clubcard.text.tapandhold')}
        </LegacyCorvantaText>
      </Touchable>
      <ValidationPopup card={card} isShown={showCard} {...owner} />
    </View>
  );
}

/** The card's distances grow with the phone. */
function getSizes(height: number) {
  // One hundredth of the usable height. A window of 844 with an inset of 34 leaves 810, so vh is
  // 8.1, the tier image is 81 high and the bar about 80 plus the inset.
  const vh = height / 100;
  // Small phones get a narrower gap above the validity, which leaves more room for the button
  // below. At a height of 600 the gap is 48 if that counts as small, and about 69 if not.
  const isSmall = height <= smallDeviceHeight;
  // The tier image stops growing at 84, which it reaches at a height of 840. The other values keep
  // growing with the phone.
  return {
    cardTypeImg: { marginTop: 11.9577464789 * vh, height: Math.min(84, 10 * vh) },
    nameWrap: { marginTop: 12.8521126761 * vh, minHeight: 13.3802816901 * vh },
    validityWrap: {
      marginTop: (isSmall ? 8 : 11.4436619718) * vh,
      minHeight: 3.5211267606 * vh,
    },
    cardBenefitsWrap: { marginTop: 8 * vh, minHeight: 6.6901408451 * vh },
    tapAndHold: 9.8918083462 * vh,
  };
}

/**
 * The bar is positioned absolutely over the foot of the card, so its height takes no space from
 * the layout above.
 */
const styles = StyleSheet.create({
  outerWrap: { flex: 1, overflow: 'hidden' },
  imageBackgroundStyle: {
    // The picture takes its size from these, instead of its own.
    width: '100%',
    height: '100%',
    alignItems: 'center',
    paddingTop: 20,
    backgroundColor: BACKGROUND_COLOUR_PRIMARY_DARK,
  },
  cardTypeImg: { width: 240 },
  nameWrap: { alignItems: 'center' },
  cardBenefitsWrap: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    marginHorizontal: 15,
    borderWidth: 1,
    borderRadius: 4,
  },
  disabled: { opacity: 0.4 },
  cardBenefitsText: { fontSize: 18, padding: 15 },
  tapAndHoldWrap: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    // Leaves the longest translation in one line on small phones.
    paddingHorizontal: 24,
    backgroundColor: COLOUR_TERTIARY,
  },
  tapAndHoldImage: { marginRight: 10 },
  tapAndHoldText: { fontSize: 18, color: '#FFFFFF', marginRight: 9 },
});
