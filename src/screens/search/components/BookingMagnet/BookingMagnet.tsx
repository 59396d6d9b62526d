/*
 * Holds the journey, dates and passengers of a search and turns them into an address for the
 * booking screen. The pickers open as modals that receive the current values and a setter, so a
 * choice flows straight back into this state. The station fields keep the journey themselves and
 * report each change, and the copy here serves the date picker and the search. Nothing is checked
 * or trimmed until the search button is pressed, apart from the pass, whose validity is worked out
 * on each render.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/shared/Button';
import { TextWithIcon } from '@/components/shared/TextWithIcon';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import {
  BPAScreen,
  DateSelectorScreen,
  LFFScreen,
  PassengerSelectorScreen,
} from '@/core/navigation/names';
import { showModal } from '@/core/navigation/navigator';
import { useNavigation } from '@/core/navigation/useNavigation';
import { LaunchDarklyFeatureFlagKeysEnum, useLaunchDarkly } from '@/core/services/featureFlags';
import { openUrl } from '@/core/services/links';
import { getState } from '@/core/store/access';
import { useAppSelector } from '@/core/store/hooks';
import { i18n } from '@/localisation';
import {
  BookingMagnetDateField,
  showSearchDay,
} from '@/screens/search/components/BookingMagnetDateField';
import { buildSearchQuery } from '@/screens/search/rules/buildSearchQuery';
import { isInvalidPassCombination } from '@/screens/search/rules/passengers';
import { withoutPastDays } from '@/screens/search/rules/withoutPastDays';
import type { SearchJourney } from '@/stations';

import { BookingMagnetPassengerField } from './BookingMagnetPassengerField';
import { BookingMagnetStationFields } from './BookingMagnetStationFields';
import { getToday, useDates } from './useDates';
import { usePassengers } from './usePassengers';

/**
 * The search form. It starts with the market's default stations, and remembers the traveller's own.
 */
export function BookingMagnet() {
  const { push } = useNavigation();
  const market = useAppSelector(state => state.locale.locale);
  const lowestFares = useLaunchDarkly(LaunchDarklyFeatureFlagKeysEnum.ShowLowestFareFinder);
  // Read from the store only once, on the first render. Later changes to the stored stations don't
  // overwrite what is in the form.
  const [journey, setJourney] = useState<SearchJourney>(() => {
    const { origin, destination } = getState().bookingMagnetVireo;
    return { origin, destination };
  });
  const [dates, setDates] = useDates();
  const [passengers, setPassengers] = usePassengers();
  // Derived and not stored, so it can't disagree with the passengers. The passenger field and the
  // search both use it.
  const isPassInvalid = isInvalidPassCombination(passengers);

  // The outbound field asks for a single date and the inbound field for a period. Both pass all
  // current dates and the same setter. An empty station field gives an undefined origin or
  // destination.
  const openDates = (mode: 'single-date' | 'period') =>
    void showModal({
      name: DateSelectorScreen,
      passProps: {
        mode,
        origin: journey.origin?.uic,
        destination: journey.destination?.uic,
        initialDates: dates,
        onSelect: setDates,
      },
    });
  const openPassengers = () =>
    void showModal({
      name: PassengerSelectorScreen,
      passProps: { initPassengers: passengers, onSubmit: setPassengers },
    });
  // Past days are removed for this search only: the form's own dates stay unchanged.
  const search = () => {
    // The form may have been in view since yesterday.
    const selectedDates = withoutPastDays(dates, getToday());
    const address = buildSearchQuery({ journey, selectedDates, passengers, market });
    // An invalid combination doesn't block the search. It only goes ahead without the subscription
    // parameter.
    const paysWithPass = passengers.premiumPass === true && !isPassInvalid;
    // The parameter is added with "&", so the address from buildSearchQuery has to contain a "?"
    // already.
    void push({
      name: BPAScreen,
      passProps: { vireoUri: paysWithPass ? `${address}&bookingType=subscription` : address },
    });
  };

  // The plain setter goes to the station fields because its identity never changes. They run an
  // effect on each new onChange, so an inline function would trigger it on each render. Clearing
  // the inbound day sets dates with the start date alone, which also removes the clear button.
  return (
    <View style={styles.card}>
      <BookingMagnetStationFields journey={journey} onChange={setJourney} />
      <View style={styles.days}>
        <BookingMagnetDateField
          testID="from"
          spokenLabel={i18n.t('dateSelectorScreen.outbound')}
          value={showSearchDay(dates.startDate)}
          onPress={() => openDates('single-date')}
        />
        <BookingMagnetDateField
          testID="to"
          spokenLabel={i18n.t('dateSelectorScreen.inbound')}
          value={showSearchDay(dates.endDate)}
          placeholder={i18n.t('dateSelectorScreen.inboundPlaceholder')}
          clearable={Boolean(dates.endDate)}
          onClear={() => setDates({ startDate: dates.startDate })}
          onPress={() => openDates('period')}
        />
      </View>
      <BookingMagnetPassengerField
        passengers={passengers}
        isInvalidPassengersPassCombination={isPassInvalid}
        onPress={openPassengers}
      />
      <Button testId="search" text={i18n.t('bookingMagnet.label.search')} onPressHandler={search} />
      <View style={styles.links}>
        {lowestFares.data && (
          <TextWithIcon testId="lff" icon="tickets" onPress={() => void push({ name: LFFScreen })}>
            {i18n.t('bookingMagnet.label.lff')}
          </TextWithIcon>
        )}
        <TextWithIcon
          testId="groups"
          icon="groups"
          onPress={() => void openUrl(i18n.t('bookingMagnetScreen.groupBooking.url'))}
        >
          {i18n.t('bookingMagnet.label.groups')}
        </TextWithIcon>
      </View>
    </View>
  );
}

/**
 * Both rows may wrap, so that long translations or large fonts move an item to the next line
 * instead of squeezing it.
 */
const styles = StyleSheet.create({
  card: {
    gap: spaceTokens.xs,
    padding: spaceTokens.m,
    borderRadius: 8,
    backgroundColor: Colours.Greyscale.White,
  },
  days: { flexDirection: 'row', flexWrap: 'wrap', gap: spaceTokens.xs },
  links: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: spaceTokens.l,
    rowGap: spaceTokens.xs,
    paddingTop: spaceTokens.xs,
  },
});
