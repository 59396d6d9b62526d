/*
 * Provides the tiles for attractions, luggage, taxi, magazine and onboard menu. Attractions and
 * luggage depend on the trip's destination, the taxi on the travel state and the market, and the
 * menu on the first shown leg. If its condition fails, a tile renders nothing; the magazine has no
 * condition. Attractions and taxi open an external link, while the others push a screen of the
 * app.
 */
import fallback from '@/assets/widgets/attractions/fallback.png';
import foodMenu from '@/assets/widgets/foodMenu/foodMenu.png';
import luggage from '@/assets/widgets/luggage/luggage.png';
import taxi from '@/assets/widgets/taxi/taxi.png';
import tessarine from '@/assets/widgets/tessarineMagazine/tessarine.png';
import { PARTNER_SITES } from '@/config/sites';
import { LuggageScreen, OnboardMenuScreen, TessarineMagazineScreen } from '@/core/navigation/names';
import { useNavigation } from '@/core/navigation/useNavigation';
import { openExternalLink } from '@/core/services/links';
import { useAppSelector } from '@/core/store/hooks';
import { ARRIVAL, ONBOARD, PRE_TRAVEL, STATION_UIC_CODES } from '@/data/bookings/constants';
import { isCVTrain } from '@/data/bookings/rules';
import type { BookingRow } from '@/data/bookings/state';
import { luggageUrl } from '@/data/webPages/addresses';
import { getLocaleLanguage, i18n } from '@/localisation';
import { Widget } from '@/screens/dashboard/components/Widget/Widget';
import { getShownLegs } from '@/screens/dashboard/rules/travelState';
import type { TravelState } from '@/screens/dashboard/rules/travelState';

import { getAttractionsData, getAttractionsUrl } from './attractions';
import { reportPromotion } from './reportPromotion';

/**
 * The booking can be null, and a travel state with an empty code means that there is no trip to
 * show.
 */
type TripProps = { travelState: TravelState; latestBooking: BookingRow | null };

/** The traveller's next or current destination. */
const getDestination = ({ travelState, latestBooking }: TripProps): string =>
  (travelState.code && getShownLegs(latestBooking, travelState).at(-1)?.destination?.uic) || '';

export function AttractionsWidget(trip: TripProps) {
  const locale = useAppSelector(state => state.locale.locale);
  // Read from the last shown leg, so a journey with a change counts by its final station: London
  // to Brussels and then Brussels to Cologne gives Cologne. It is empty without a travel state, a
  // leg or a station code.
  const destination = getDestination(trip);
  // The table has numeric keys, so the code is converted here, while the address below takes it as
  // text. A destination outside the table gives null and no tile.
  const attractions = getAttractionsData(Number(destination));
  if (!attractions) return null;

  return (
    <Widget
      testID="attractions"
      variant="green"
      title={i18n.t('widget.attractions.heroTitle')}
      subtitle={i18n.t(attractions.caption)}
      cta={i18n.t('widget.attractions.findOutMore')}
      asset={attractions.widgetImg ?? fallback}
      isExternalLink
      onPress={() =>
        openExternalLink('attractions_widget', getAttractionsUrl(destination, locale, attractions))
      }
    />
  );
}

/**
 * The markets are the keys of the luggage addresses, so an address added there also switches on
 * the tile for that market. The wider string type lets includes accept any locale.
 */
const luggageSupportedMarkets: readonly string[] = Object.keys(luggageUrl);
const luggageSupportedDestinations: readonly number[] = [
  STATION_UIC_CODES.paris,
  STATION_UIC_CODES.london,
  STATION_UIC_CODES.brussels,
];

export function LuggageWidget(trip: TripProps) {
  const { push } = useNavigation();
  const locale = useAppSelector(state => state.locale.locale);
  // Both the market and the destination must be supported. The destination is converted because
  // includes compares strictly, and text would never equal these numeric codes.
  const isOffered =
    luggageSupportedMarkets.includes(locale) &&
    luggageSupportedDestinations.includes(Number(getDestination(trip)));
  if (!isOffered) return null;

  return (
    <Widget
      testID="luggage"
      variant="blue"
      title={i18n.t('widget.luggage.header')}
      subtitle={i18n.t('widget.luggage.content')}
      cta={i18n.t('widget.luggage.CTA')}
      asset={luggage}
      onPress={() => void push({ name: LuggageScreen })}
    />
  );
}

/** The partner's languages. All others get the last one. */
const taxiLanguages = ['fr-fr', 'nl-nl', 'de-de', 'en-gb'];

export function TaxiWidget({ travelState: { code } }: Pick<TripProps, 'travelState'>) {
  const locale = useAppSelector(state => state.locale.locale);
  // The taxi is offered before and during the journey, but no longer in the arrival state.
  const isTravelling = code === ONBOARD || code === PRE_TRAVEL;
  if (!isTravelling || locale === 'us-en' || locale === 'rw-en') return null;

  const language = getLocaleLanguage(locale) ?? '';
  // Only the language is compared, not the country: be-nl has the language nl and so finds nl-nl,
  // and uk-en finds en-gb through en. A language that the partner doesn't offer ends at the
  // fallback.
  const page = taxiLanguages.find(offered => offered.startsWith(language)) ?? 'en-gb';
  return (
    <Widget
      testID="taxi"
      variant="mint"
      title={i18n.t('widget.taxi.heroTitle')}
      cta={i18n.t('widget.taxi.cta')}
      asset={taxi}
      isExternalLink
      onPress={() => openExternalLink('Book taxi', `${PARTNER_SITES.taxi}/${page}/`)}
    />
  );
}

export function TessarineMagazineWidget() {
  const { push } = useNavigation();
  // The promotion is reported on the press, before the screen is pushed, and not when the tile is
  // drawn.
  const openMagazine = () => {
    reportPromotion('Tessarine Magazine');
    void push({ name: TessarineMagazineScreen });
  };
  return (
    <Widget
      testID="tessarineMagazine"
      variant="navy"
      title={i18n.t('widget.tessarineMagazine.title')}
      subtitle={i18n.t('widget.tessarineMagazine.subtitle')}
      cta={i18n.t('widget.tessarineMagazine.cta')}
      asset={tessarine}
      onPress={openMagazine}
    />
  );
}

/** The café exists only on the operator's own trains. Its menus are stored on the phone. */
export function FoodMenuWidget({ travelState, latestBooking }: TripProps) {
  const { push } = useNavigation();
  const { code } = travelState;
  // The menu depends on the first shown leg alone, unlike the destination, which comes from the
  // last. If the first train isn't the operator's own, a later one doesn't bring the tile back.
  const [leg] = getShownLegs(latestBooking, travelState);
  // The check for a leg comes before isCVTrain, so that function isn't called without one. After
  // arrival the tile goes away.
  if (!code || code === ARRIVAL || !leg || !isCVTrain(leg)) return null;

  return (
    <Widget
      testID="foodMenu"
      variant="cream"
      title={i18n.t('onboardMenu.label.foodOnBoard')}
      subtitle={i18n.t('onboardMenu.text.widgetMain')}
      cta={i18n.t('onboardMenu.label.menuAndDeals')}
      asset={foodMenu}
      availableOffline
      onPress={() => void push({ name: OnboardMenuScreen })}
    />
  );
}
