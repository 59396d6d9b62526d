/*
 * Lists the passengers of a booking, those with missing information first, and offers a way on to
 * the tickets or the booking. The passengers are read from the store at each render, so a change
 * there reorders the cards and updates the ticket count. One result, whether anybody must supply
 * travel document details, sets both the introduction and the tracked screen.
 */
import { ScrollView } from 'react-native';

import {
  API_SELECT_PASSENGERS_SCREEN,
  NON_API_SELECT_PASSENGERS_SCREEN,
  useAdvancePassengerInformationTrackScreenView,
} from '@/analytics';
import { CorvantaError } from '@/components/shared/CorvantaError';
import { WithFeedback } from '@/components/shared/FeedbackMessage';
import { Colours } from '@/components/shared/tokens';
import type { ScreenComponent, ScreenComponentProps } from '@/core/navigation/navigator';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useAppSelector } from '@/core/store/hooks';
import {
  atLeastOnePassengerMustSupplyAPI,
  getValidPassengers,
  sortPassengersByWhoHasMissingInformation,
} from '@/data/bookings/rules';
import { getBookingByPNR } from '@/data/bookings/selectors';

import { useAdvancePassengerInformationModal } from '../hooks/useAdvancePassengerInformationModal';
import { AvailableTickets } from './components/AvailableTickets';
import { PassengerInformationSelectDetails } from './components/PassengerInformationSelectDetails';
import { PassengerInformationSelectPassengersList } from './components/PassengerInformationSelectPassengersList';
import { styles } from './PassengerInformationSelectScreen.styles';

/**
 * useViewBookingCta is a plain boolean prop and not a hook, despite its prefix.
 */
function PassengerInformationSelect({
  pnr,
  onCtaClick,
  useViewBookingCta = false,
}: ScreenComponentProps<'PassengerInformationSelectScreen'>) {
  const { dismissModal } = useNavigation();
  useAdvancePassengerInformationModal();
  const booking = useAppSelector(state => getBookingByPNR(state, pnr));
  const passengers = sortPassengersByWhoHasMissingInformation(getValidPassengers(booking?.details));
  const isAPIRequired = atLeastOnePassengerMustSupplyAPI(passengers);
  useAdvancePassengerInformationTrackScreenView(
    isAPIRequired ? API_SELECT_PASSENGERS_SCREEN : NON_API_SELECT_PASSENGERS_SCREEN,
    booking,
  );
  // This return has to stay below the hooks, which must run in the same order at every render,
  // including one where the passengers have gone.
  if (passengers.length === 0) return <CorvantaError onPress={() => void dismissModal()} />;

  // The modal is closed before the callback runs, so whatever the callback opens doesn't land
  // under or inside it. Without a callback the button just closes the modal.
  const goOn = async () => {
    await dismissModal();
    onCtaClick?.();
  };

  // A missing ticket list and an empty one both give false for hasTickets.
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <PassengerInformationSelectDetails advancePassengerInformationRequired={isAPIRequired} />
      <AvailableTickets
        passengers={passengers}
        hasTickets={Boolean(booking?.details?.tickets?.length)}
        leadsToBooking={useViewBookingCta}
        onPress={() => void goOn()}
      />
      <PassengerInformationSelectPassengersList pnr={pnr} passengers={passengers} />
    </ScrollView>
  );
}

export const PassengerInformationSelectScreen: ScreenComponent<'PassengerInformationSelectScreen'> =
  WithFeedback(PassengerInformationSelect, { background: Colours.Greyscale.White });
