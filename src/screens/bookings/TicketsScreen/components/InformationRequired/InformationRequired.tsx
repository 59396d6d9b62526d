/*
 * Covers a blurred picture of a ticket with a card that asks for the passenger's information. The
 * button opens the modal for the booking. Nothing here keeps state or waits for the modal's
 * result: the message disappears when PassengerTickets, which checks the page with
 * `lacksInformation`, no longer renders it.
 */
import { Image, View } from 'react-native';

import blurredTicket from '@/assets/ticket/blurredTicket.png';
import { Button } from '@/components/shared/Button';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { Icon } from '@/components/shared/Icon';
import { Colours } from '@/components/shared/tokens';
import { showAdvancePassengerInformationModal } from '@/core/screens/modals';
import type { Booking } from '@/data/bookings/state';
import { i18n } from '@/localisation';

import { styles as S } from './InformationRequired.styles';

const { ErrorRed } = Colours.Messaging;

/**
 * Both go to the modal, the reference wrapped in an object and the booking as a separate argument,
 * so they have to belong together.
 */
type InformationRequiredProps = { pnr: string; bookingDetails: Booking };

/** Shown instead of a ticket until its passenger's information is complete. */
export function InformationRequired({ pnr, bookingDetails }: InformationRequiredProps) {
  // The picture comes first so that the card is drawn on top of it. It is positioned absolutely
  // and takes up no room, so the card's place depends only on the page's padding.
  return (
    <View style={S.missingInformationContainer}>
      <Image source={blurredTicket} resizeMode="stretch" style={S.image} />
      <View style={S.informationRequiredContainer}>
        <View style={S.informationRequiredDetails}>
          <Icon icon="exclamationFilled" color={ErrorRed} width={32} height={32} />
          <CorvantaText
            role="heading"
            variant="FunctionalHeadingXS"
            colour={ErrorRed}
            textAlign="center"
            style={S.informationRequiredHeading}
          >
            {i18n.t('informationRequired.title')}
          </CorvantaText>
          <CorvantaText textAlign="center">{i18n.t('informationRequired.detail')}</CorvantaText>
        </View>
        <Button
          text={i18n.t('informationRequired.button')}
          testId="add-passenger-information"
          onPressHandler={() => void showAdvancePassengerInformationModal({ pnr }, bookingDetails)}
          style={S.addPassengerInformationButton}
        />
      </View>
    </View>
  );
}
