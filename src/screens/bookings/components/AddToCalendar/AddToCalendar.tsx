/*
 * Draws the button that adds a booking to the calendar, together with the sheet that asks for a
 * direction. `useAddToCalendar` decides what a press does: with one direction left it adds that
 * one at once, with two it opens the sheet.
 */
import { View } from 'react-native';

import { Button, ButtonTypes } from '@/components/shared/Button';
import { bookingDetailsStyles as S } from '@/components/shared/HeroImageWithNavBar/BookingDetails.styles';
import type { StoredBooking } from '@/data/bookings/state';
import { i18n } from '@/localisation';

import { CalendarSheet } from './CalendarSheet';
import { useAddToCalendar } from './useAddToCalendar';

type AddToCalendarProps = {
  booking: StoredBooking;
  /** The market code. */
  locale: string;
};

/** Shown as long as something is left to travel. */
export function AddToCalendar({ booking, locale }: AddToCalendarProps) {
  const { addToCalendar, calendarSheet } = useAddToCalendar(booking, locale);
  // Undefined if neither direction has a running leg left. The sheet then goes together with the
  // button.
  if (!addToCalendar) return null;

  const label = i18n.t('common.label.addToCalendar');
  return (
    <View style={S.addToCalendar}>
      <Button
        text={label}
        accessibilityLabel={label}
        leftIcon="addCalendar"
        leftIconSize={18}
        variant={ButtonTypes.TERTIARY_BLUE}
        testId="addToCalendar"
        onPressHandler={addToCalendar}
      />
      <CalendarSheet {...calendarSheet} />
    </View>
  );
}
