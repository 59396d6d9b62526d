/*
 * Keeps a draft of one or two travel dates while the traveller taps in a calendar, and hands it
 * over only on saving. The calendar reports the chosen dates, which replace the draft, and the
 * months in view, for which useAvailableDays requests the bookable days. Those days reach the day
 * cells through a context. Closing from the top bar drops the draft, as it dismisses the modal
 * without calling onSelect.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { BOOK_DATE_SELECTOR_SCREEN, useTrackScreenView } from '@/analytics';
import { Button } from '@/components/shared/Button';
import { Calendar, CALENDAR_SIDE } from '@/components/shared/Calendar';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import { TopNav } from '@/components/shared/TopNav';
import type { ScreenComponent } from '@/core/navigation/navigator';
import { useNavigation } from '@/core/navigation/useNavigation';
import { i18n } from '@/localisation';
import {
  BookingMagnetDateField,
  showSearchDay,
} from '@/screens/search/components/BookingMagnetDateField';
import type { SelectedDates } from '@/screens/search/rules/buildSearchQuery';

import { AvailableDaysContext, SearchDay } from './SearchDay';
import { useAvailableDays } from './useAvailableDays';

/**
 * The day.js token for the shortest weekday name, "Mo" in English. The language follows the global
 * day.js locale.
 */
const DATE_SELECTOR_DAY_FORMAT = 'dd';

/** Starts on Monday. */
const DATE_SELECTOR_WEEKDAYS = [1, 2, 3, 4, 5, 6, 0];

/** Selects the dates of a search. They are passed to the form when the traveller saves. */
export const DateSelectorScreen: ScreenComponent<'DateSelectorScreen'> = ({
  origin,
  destination,
  onSelect,
  initialDates = {},
  mode: initialMode = 'single-date',
}) => {
  useTrackScreenView(BOOK_DATE_SELECTOR_SCREEN);
  const { dismissModal } = useNavigation();
  // Only the first render reads initialDates, so a later change of that prop doesn't move the
  // selection.
  const [dates, setDates] = useState<SelectedDates>(initialDates);
  // Also read only at opening. After that, a press on the return field sets "period", and clearing
  // the return sets "single-date".
  const [mode, setMode] = useState(initialMode);
  // With both stations this begins as an empty set, so SearchDay keeps the days closed until the
  // first answer arrives.
  const [availableDays, showMonths] = useAvailableDays({ origin, destination });
  const { startDate, endDate } = dates;
  // With 2026-07-10 as the only date this is false, so neither field gets a label and the return
  // can't be cleared.
  const isReturn = Boolean(startDate && endDate);

  const clearReturn = () => {
    setMode('single-date');
    // The new object has no endDate, which also turns isReturn false. The mode changes along with
    // it, or the calendar would stay in "period".
    setDates({ startDate });
  };
  // The form knows the dates at once, since its search button can be pressed before this has closed.
  const save = () => {
    // The footer with the save button is drawn only when there is a start date, so the dates
    // passed here have one. The end date may be missing.
    onSelect?.(dates);
    void dismissModal();
  };

  return (
    <SafeAreaView edges={['bottom']} style={styles.page}>
      <TopNav
        mode="dark"
        title={i18n.t('datepickerScreen.title.screen')}
        onClose={() => void dismissModal()}
      />
      <View aria-hidden style={styles.weekdays}>
        {DATE_SELECTOR_WEEKDAYS.map(weekday => (
          <CorvantaText
            key={weekday}
            variant="BodyS"
            colour={Colours.Greyscale.White}
            textAlign="center"
            capitalize
            style={styles.weekday}
          >
            {dayjs().day(weekday).format(DATE_SELECTOR_DAY_FORMAT)}
          </CorvantaText>
        ))}
      </View>
      <View style={styles.calendar}>
        <AvailableDaysContext value={availableDays}>
          <Calendar
            mode={mode}
            startDate={startDate}
            endDate={endDate}
            dayComponent={SearchDay}
            onChange={setDates}
            onMonthChange={months => void showMonths(months)}
          />
        </AvailableDaysContext>
      </View>
      {startDate && (
        <View testID="dateSelector-footer" style={styles.footer}>
          <View style={styles.days}>
            <BookingMagnetDateField
              testID="outbound"
              label={isReturn ? i18n.t('dateSelectorScreen.outbound') : undefined}
              value={showSearchDay(startDate)}
            />
            <BookingMagnetDateField
              testID="return"
              label={isReturn ? i18n.t('dateSelectorScreen.inbound') : undefined}
              value={showSearchDay(endDate)}
              placeholder={i18n.t('dateSelectorScreen.inboundPlaceholder')}
              clearable={isReturn}
              onClear={clearReturn}
              onPress={() => setMode('period')}
            />
          </View>
          <Button
            testId="date-selector"
            text={i18n.t('dateSelectorScreen.save')}
            onPressHandler={save}
          />
        </View>
      )}
    </SafeAreaView>
  );
};

// The screen draws its own TopNav, so the navigator's bar is hidden.
DateSelectorScreen.options = () => ({ topBar: { visible: false } });

/**
 * The row of weekday names takes its side padding from the calendar's own constant, and its seven
 * cells share the remaining width equally.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colours.Greyscale.White },
  weekdays: {
    flexDirection: 'row',
    paddingHorizontal: CALENDAR_SIDE,
    paddingBottom: spaceTokens.xs,
    backgroundColor: Colours.Core.CoreNavy,
  },
  weekday: { flex: 1 },
  calendar: { flex: 1 },
  footer: {
    gap: spaceTokens.xs,
    padding: spaceTokens.m,
    borderTopWidth: 1,
    borderTopColor: Colours.Greyscale.SilverGrey,
  },
  days: { flexDirection: 'row', flexWrap: 'wrap', gap: spaceTokens.xs },
});
