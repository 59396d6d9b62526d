/*
 * Shows a full-screen card back with the tier's picture, optional benefits and a list of
 * discounts, under a transparent top bar with a cross. The design is put together from the
 * member's own tier and the properties passed in, and everything drawn reads from that merged
 * result. The static options set up the bars first, and an effect then adds what depends on the
 * design, such as the colour of the cross. Pressing the cross comes back through the top bar
 * handler, which dismisses the screen.
 */
import { useEffect } from 'react';
import { Image, ImageBackground, ScrollView, StyleSheet, View } from 'react-native';
import type { ImageSourcePropType } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import group from '@/assets/group.png';
import loungeIcon from '@/assets/loungeIcon.png';
import { LegacyCorvantaText } from '@/components/legacy';
import { useTopBarPress } from '@/components/shared/useTopBarPress';
import { isIOS } from '@/config/device';
import type { ScreenComponent } from '@/core/navigation/navigator';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useAppSelector } from '@/core/store/hooks';
import { i18n } from '@/localisation';
import { cardTypes, getCardDesign } from '@/screens/loyalty/cardTypes';

import { DiscountCard } from './components/DiscountCard';

/**
 * Added to the safe area's top inset to place the list below the bar, which is drawn over the
 * page: an inset of 47 gives a margin of 99.
 */
const TOP_BAR_HEIGHT = 52;

/** The back of the older membership card: what the tier gets at the station. */
export const LoyaltyCardInfoScreen: ScreenComponent<'LoyaltyCardInfoScreen'> = given => {
  const { dismissModal, mergeOptions } = useNavigation();
  const { top, bottom } = useSafeAreaInsets();
  const own = useOwnCard();
  // Passed properties win over the member's own design, one by one. A property passed explicitly
  // as undefined also wins, so leave it out to keep the member's value.
  const back = { ...own, ...given };
  const { colourSchemeBack: colour, crossBack, navOptions } = back;

  // The order of the spreads matters. navOptions may replace the status bar style, but its topBar
  // is merged by hand and rightButtons comes last, so the cross stays whatever the caller passes.
  // The button is built inside the effect, as a new object on each render would otherwise run the
  // effect again.
  useEffect(() => {
    const close = { id: 'close', testID: 'offersCrossButton', icon: crossBack, colour };
    mergeOptions({
      statusBar: { style: own.statusBarTextColorScheme },
      ...navOptions,
      topBar: { ...navOptions?.topBar, rightButtons: [close] },
    });
  }, [mergeOptions, own, navOptions, crossBack, colour]);
  useTopBarPress(buttonId => {
    if (buttonId === 'close') void dismissModal();
  });

  // The sections of discounts are flattened into one list keyed by title, so a title has to be
  // unique across all sections, not just within its own.
  return (
    <ImageBackground source={back.cardBackgroundBack} resizeMode="stretch" style={styles.page}>
      {/* Scrolls below the bar, since the cross can't be seen on a white card. */}
      <ScrollView
        testID="discountsBackground"
        style={{ marginTop: top + TOP_BAR_HEIGHT }}
        contentContainerStyle={{ paddingBottom: bottom + 16 }}
      >
        <Image testID="loyaltyTierImage" source={back.cardTypeImgBack} style={styles.tier} />
        {back.showBenefits && (
          <View style={styles.benefits}>
            <Benefit icon={group} colour={colour} text={i18n.t('clubcard.text.benefitsHeader1')} />
            <Benefit
              icon={loungeIcon}
              colour={colour}
              text={i18n.t('clubcard.text.benefitsHeader2')}
            />
          </View>
        )}
        <View style={styles.introduction}>
          <LegacyCorvantaText
            testID="arrivingAtStPancrasText"
            fontType="medium"
            center
            style={[styles.arriving, { color: colour }]}
          >
            {i18n.t('clubcard.text.arriveStPancs')}
          </LegacyCorvantaText>
          <LegacyCorvantaText testID="arrivingAtStPancrasSubText" center style={{ color: colour }}>
            {i18n.t('clubcard.text.showThisScreen')}
          </LegacyCorvantaText>
        </View>
        {back.cardBenefitsAndDiscounts
          .flatMap(section => section.data)
          .map(discount => (
            <DiscountCard key={discount.title} discount={discount} />
          ))}
      </ScrollView>
    </ImageBackground>
  );
};

LoyaltyCardInfoScreen.options = () => ({
  layout: { background: 'transparent' },
  statusBar: { visible: isIOS, drawBehind: true },
  topBar: {
    visible: true,
    drawBehind: true,
    background: 'transparent',
    // The cross is the way back, also when a link has pushed the screen.
    backButton: { visible: false },
  },
});

/** A link opens the screen without properties. Whoever has no card sees that of the first tier. */
function useOwnCard() {
  // Without an account or a tier the code is undefined. If getCardDesign answers 'Preloader',
  // Tier1 stands in, because the page needs a design that has a back.
  const tierCode = useAppSelector(state => state.user.account?.profile?.loyalty?.tier?.code);
  const design = getCardDesign(tierCode);
  return cardTypes[design === 'Preloader' ? 'Tier1' : design];
}

type BenefitProps = { icon: ImageSourcePropType; colour: string; text: string };

/**
 * Takes an equal share of the row through flex: 1, so two benefits get half the width each.
 */
const Benefit = ({ icon, colour, text }: BenefitProps) => (
  <View style={styles.benefit}>
    <Image source={icon} style={styles.benefitIcon} />
    <LegacyCorvantaText fontType="medium" center style={[styles.benefitText, { color: colour }]}>
      {text}
    </LegacyCorvantaText>
  </View>
);

const styles = StyleSheet.create({
  // The picture takes its size from these, instead of its own.
  page: { width: '100%', height: '100%' },
  tier: { alignSelf: 'center', marginTop: 8, marginBottom: 30 },
  benefits: { flexDirection: 'row', marginHorizontal: 30, marginBottom: 30 },
  benefit: { flex: 1, alignItems: 'center', paddingHorizontal: 10 },
  benefitIcon: { marginBottom: 10 },
  benefitText: { fontSize: 14 },
  introduction: { paddingHorizontal: 15, marginBottom: 10 },
  arriving: { fontSize: 18, marginBottom: 5 },
});
