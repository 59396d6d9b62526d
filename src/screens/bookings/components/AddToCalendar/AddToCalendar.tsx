import { useState } from 'react';
import { View } from 'react-native';

import { Button, ButtonTypes } from '@/components/shared/Button';
import { bookingDetailsStyles as S } from '@/components/shared/HeroImageWithNavBar/BookingDetails.styles';
import { addBookingToCalendar } from '@/data/bookings/calendar';
import { INBOUND, OUTBOUND } from '@/data/bookings/constants';
import type { JourneyDirection } from '@/data/bookings/constants';
import { getRemainingLegs } from '@/data/bookings/rules';
import type { Leg, StoredBooking } from '@/data/bookings/state';
import { i18n } from '@/localisation';

import { CalendarSheet } from './CalendarSheet';

type AddToCalendarProps = {
  booking: StoredBooking;
  /** The market code. */
  locale: string;
};

/** Adds the remaining journey to the phone's calendar, one event per direction. */
export function AddToCalendar({ booking: { details, lastName }, locale }: AddToCalendarProps) {
  const [isSheetShown, setIsSheetShown] = useState(false);
  if (!details) return null;

  const { reference } = details;
  const adding = (direction: JourneyDirection, allLegs: Leg[] | null) => {
    const legs = getRemainingLegs(allLegs);
    if (legs.length === 0) return undefined;
    return () =>
      void addBookingToCalendar({
        activeLegs: { direction, legs },
        bookingRef: reference,
        lastName,
        locale,
      });
  };
  const addOutbound = adding(OUTBOUND, details.outbound);
  const addInbound = adding(INBOUND, details.inbound);
  if (!addOutbound && !addInbound) return null;

  const label = i18n.t('common.label.addToCalendar');
  const askForDirection = () => setIsSheetShown(true);
  return (
    <View style={S.addToCalendar}>
      <Button
        text={label}
        accessibilityLabel={label}
        leftIcon="addCalendar"
        leftIconSize={18}
        variant={ButtonTypes.TERTIARY_BLUE}
        testId="addToCalendar"
        onPressHandler={addOutbound && addInbound ? askForDirection : (addInbound ?? addOutbound)}
      />
      <CalendarSheet
        isVisible={isSheetShown}
        onClose={() => setIsSheetShown(false)}
        addOutbound={addOutbound}
        addInbound={addInbound}
      />
    </View>
  );
}
