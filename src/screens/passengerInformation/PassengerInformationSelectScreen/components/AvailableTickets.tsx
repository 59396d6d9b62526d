/*
 * Tells the traveller how many passengers have their information complete and shows one button
 * that leads on. It draws nothing while that count is 0. The props decide the button's wording,
 * and the press itself is left to the caller.
 */
import { StyleSheet, View } from 'react-native';

import { BoldI18nText } from '@/components/shared/BoldI18nText';
import { Button } from '@/components/shared/Button';
import { spaceTokens } from '@/components/shared/tokens';
import { countPassengersWithRequiredInformation } from '@/data/bookings/rules';
import type { BookingPassenger } from '@/data/bookings/state';
import { i18n } from '@/localisation';

type AvailableTicketsProps = {
  passengers: BookingPassenger[];
  /** They are stored on this phone already. */
  hasTickets: boolean;
  /**
   * Takes precedence over hasTickets: the button then names the booking and loses its ticket icon,
   * stored tickets or not.
   */
  leadsToBooking: boolean;
  onPress: () => void;
};

/** For how many passengers there are tickets, and the way to them. */
export function AvailableTickets({
  passengers,
  hasTickets,
  leadsToBooking,
  onPress,
}: AvailableTicketsProps) {
  // Counts the passengers whose information is there, not those who still owe it.
  const total = countPassengersWithRequiredInformation(passengers);
  if (total === 0) return null;

  const ticketsText = hasTickets
    ? 'advancePassengerInformation.ticketsView'
    : 'advancePassengerInformation.ticketsDownload';
  return (
    <View style={styles.block}>
      <BoldI18nText
        id={getCountText(total, passengers.length)}
        stringVars={{ total: String(total) }}
        textAlign="center"
      />
      <Button
        text={i18n.t(leadsToBooking ? 'advancePassengerInformation.bookingView' : ticketsText)}
        leftIcon={leadsToBooking ? undefined : 'ticketsFilled'}
        leftIconSize={16}
        rightIcon="chevronRight"
        rightIconSize={16}
        testId="passenger-information-tickets"
        onPressHandler={onPress}
      />
    </View>
  );
}

/**
 * The comparison with all passengers comes first, so 1 of 1 reads as all. After that, 1 of 3 takes
 * the singular text and 2 of 3 the plural. A total of 0 has already returned above.
 */
function getCountText(total: number, passengers: number) {
  if (total === passengers) return 'advancePassengerInformation.ticketsAvailableAll';
  return total === 1
    ? 'advancePassengerInformation.ticketsAvailableSingle'
    : 'advancePassengerInformation.ticketsAvailableMultiple';
}

const styles = StyleSheet.create({ block: { gap: spaceTokens.s } });
