/*
 * Shows two offers that lead to the same fare screen, and a warning that the loyalty service is
 * unavailable. The offers share one hook for their press, which reports the offer's name and then
 * pushes the screen. Feature flags decide whether each offer appears, and the special offer also
 * needs a picture for the market. The warning has no condition of its own and relies on its
 * caller.
 */
import type { ImageSourcePropType } from 'react-native';
import { StyleSheet, View } from 'react-native';

import lff from '@/assets/widgets/lff/lff.png';
import flashsale from '@/assets/widgets/special-offer/flashsale.png';
import venteflash from '@/assets/widgets/special-offer/venteflash.png';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { Notification } from '@/components/shared/Notification';
import { spaceTokens } from '@/components/shared/tokens';
import { LFFScreen } from '@/core/navigation/names';
import { useNavigation } from '@/core/navigation/useNavigation';
import { LaunchDarklyFeatureFlagKeysEnum, useLaunchDarkly } from '@/core/services/featureFlags';
import { useAppSelector } from '@/core/store/hooks';
import { i18n } from '@/localisation';
import type { MarketCode } from '@/localisation';
import { Widget } from '@/screens/dashboard/components/Widget/Widget';

import { reportPromotion } from './reportPromotion';

/** Both offers open the lowest fares. */
function useFareFinder(offer: string) {
  // The name passed in is used only for the report, which tells the two offers apart although they
  // open the same screen.
  const { push } = useNavigation();
  return () => {
    reportPromotion(offer);
    void push({ name: LFFScreen });
  };
}

export function LowestFareFinderWidget() {
  // Both flags must be on, so the tile can be switched off while the flag of the finder itself
  // stays on. The hooks all run before the early return, as React needs the same calls on each
  // render.
  const finder = useLaunchDarkly(LaunchDarklyFeatureFlagKeysEnum.ShowLowestFareFinder);
  const widget = useLaunchDarkly(LaunchDarklyFeatureFlagKeysEnum.ShowLowestFareFinderWidget);
  const openFinder = useFareFinder('Lowest Fare Finder');
  if (!finder.data || !widget.data) return null;

  return (
    <Widget
      testID="lff"
      variant="plum"
      title={i18n.t('widget.lff.headerText')}
      subtitle={i18n.t('widget.lff.content')}
      cta={i18n.t('widget.lff.button')}
      asset={lff}
      onPress={openFinder}
    />
  );
}

/** Not offered to travellers from overseas. */
const offerPictures: Record<MarketCode, ImageSourcePropType | undefined> = {
  'uk-en': flashsale,
  'be-en': flashsale,
  'be-nl': flashsale,
  'nl-nl': flashsale,
  'de-de': flashsale,
  'fr-fr': venteflash,
  'be-fr': venteflash,
  'us-en': undefined,
  'rw-en': undefined,
};

export function SpecialOfferWidget() {
  const market = useAppSelector(state => state.locale.locale);
  const { data: isOn, loading } = useLaunchDarkly(LaunchDarklyFeatureFlagKeysEnum.ShowPromoWidget);
  const openOffer = useFareFinder('Special Offer');
  // A market is left out by having undefined as its picture. The table must name each MarketCode,
  // so a new market doesn't compile until someone decides on its picture.
  const picture = market && offerPictures[market];
  // While the flag is loading the tile stays hidden, even if a value is already there, so it
  // doesn't appear and then vanish.
  if (!isOn || loading || !picture) return null;

  return (
    <Widget
      testID="special-offer"
      variant="pink"
      title={i18n.t('widget.specialOffer.title')}
      subtitle={i18n.t('widget.specialOffer.subtitle')}
      note={i18n.t('widget.specialOffer.note')}
      cta={i18n.t('widget.specialOffer.bookNow')}
      asset={picture}
      onPress={openOffer}
    />
  );
}

export const LoyaltyUnavailableNotification = () => (
  <View style={styles.notification}>
    <Notification variant="warning">
      <CorvantaText variant="BodyMCollapsedBold">
        {i18n.t('loyalty.serviceUnavailable')}
      </CorvantaText>
    </Notification>
  </View>
);

/**
 * The margin is on a wrapping view, which keeps the warning apart from the tile below it.
 */
const styles = StyleSheet.create({ notification: { marginBottom: spaceTokens.m } });
