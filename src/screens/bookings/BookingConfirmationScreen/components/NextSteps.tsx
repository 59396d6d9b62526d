/*
 * Offers the next steps for a booking whose details are known, in one of two forms. If a passenger
 * still has to supply travel information, a card with one button leads to the details and nothing
 * else is offered. Otherwise the traveller can change seats, open the tickets or view the details.
 * The moves to tickets and details belong to the parent, while the seat page is opened here and
 * reports back through onSeatPageReport.
 */
import { View } from 'react-native';

import { ANALYTICS_EVENT, sendDataLayer } from '@/analytics';
import { BoldI18nText } from '@/components/shared/BoldI18nText';
import { Button } from '@/components/shared/Button';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { Pictogram } from '@/components/shared/Pictogram';
import { TextWithIcon } from '@/components/shared/TextWithIcon';
import { Colours } from '@/components/shared/tokens';
import {
  atLeastOnePassengerMustSupplyAPI,
  canChangeSeat,
  getActiveLegs,
  getValidPassengers,
} from '@/data/bookings/rules';
import type { Booking } from '@/data/bookings/state';
import { DetailsCapturedEnum } from '@/data/schema/gateway.generated';
import type { PostMessageType } from '@/data/webMessages/types';
import { i18n } from '@/localisation';
import { useBookingPages } from '@/screens/bookings/hooks';

import { styles } from '../BookingConfirmationScreen.styles';

type NextStepsProps = {
  pnr: string;
  lastName: string;
  details: Booking;
  areSeatsConfirmed: boolean;
  onSeatPageReport: (type: PostMessageType) => void;
  openTickets: () => void;
  openDetails: () => void;
};

/** What the traveller can do next. One button stands out. */
export function NextSteps({
  pnr,
  lastName,
  details,
  areSeatsConfirmed,
  onSeatPageReport,
  openTickets,
  openDetails,
}: NextStepsProps) {
  // The callback travels with the page that is opened, so the parent hears of changed seats
  // although this component does not handle the report itself.
  const { openBookingPage } = useBookingPages({
    pnr,
    lastName,
    handlePostMessage: onSeatPageReport,
  });
  // Can be empty, which hides the seats button below. Its direction tells the seat page which part
  // of the trip to open.
  const activeLegs = getActiveLegs({ details });
  const isCaptured = details.detailsCaptured === DetailsCapturedEnum.CAPTURED;
  const ticketsLabel = i18n.t(
    isCaptured
      ? 'bookingConfirmationScreen.label.getTickets'
      : 'bookingConfirmationScreen.label.downloadTickets',
  );

  // Returns before the seats and tickets buttons are built, so neither can be reached from here
  // while information is missing. This stands below useBookingPages, since a hook must not be
  // skipped on some renders.
  if (atLeastOnePassengerMustSupplyAPI(getValidPassengers(details))) {
    return (
      <View testID="adx-pax-container" style={styles.informationCard}>
        <Pictogram icon="ticketDark" size={40} />
        <CorvantaText variant="FunctionalHeadingXS" textAlign="center" margin={0}>
          {i18n.t('advancePassengerInformation.bookingConfirmation.title')}
        </CorvantaText>
        <BoldI18nText
          id="advancePassengerInformation.bookingConfirmation.text"
          stringVars={{
            api: i18n.t('advancePassengerInformation.bookingConfirmation.textBold'),
          }}
          textAlign="center"
        />
        <Button
          testId="go-to-booking"
          text={i18n.t('advancePassengerInformation.bookingConfirmation.buttonText')}
          accessibilityLabel={ticketsLabel}
          onPressHandler={openDetails}
          style={styles.wide}
        />
      </View>
    );
  }

  // The event is sent without waiting for it, so tracking can't delay the page.
  const changeSeats = () => {
    void sendDataLayer({ event: ANALYTICS_EVENT.VIEW_SEATS });
    openBookingPage('seats', { direction: activeLegs?.direction });
  };
  const seatsLabel = i18n.t('bookingConfirmationScreen.label.viewOrChangeSeats');
  // The seats button needs active legs, legs that allow a change, and seats that haven't been
  // confirmed yet. After a confirmation it disappears and the text above switches from almostReady
  // to downloadTicketsNow, which leaves the tickets as the main step.
  return (
    <>
      <CorvantaText colour={Colours.Greyscale.White} textAlign="center">
        {i18n.t(
          areSeatsConfirmed
            ? 'bookingConfirmationScreen.label.downloadTicketsNow'
            : 'bookingConfirmationScreen.label.almostReady',
        )}
      </CorvantaText>
      {activeLegs && canChangeSeat(activeLegs.legs) && !areSeatsConfirmed && (
        <Button
          variant="tertiaryWhite"
          text={seatsLabel}
          accessibilityLabel={seatsLabel}
          onPressHandler={changeSeats}
          style={styles.wide}
        />
      )}
      <Button
        testId="download-tickets"
        text={ticketsLabel}
        accessibilityLabel={ticketsLabel}
        onPressHandler={openTickets}
        style={styles.wide}
      />
      <TextWithIcon
        testId="view-details-button"
        colourVariant="white"
        icon="arrowInCircleRightFilled"
        iconPosition="right"
        onPress={openDetails}
      >
        {i18n.t('bookingConfirmationScreen.label.viewDetails')}
      </TextWithIcon>
    </>
  );
}
