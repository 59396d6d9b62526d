/*
 * Lists the passengers of a booking as cards that show whether their information is complete, and
 * opens the form for the one pressed. The list hands the form a callback along with the booking
 * reference and the passenger's key. The form calls it after a successful save, once it has
 * closed, and the callback then shows a message above the list. The cards hold no state: what they
 * show is worked out from the `passengers` prop.
 */
import { StyleSheet, View } from 'react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { useFeedbackState } from '@/components/shared/FeedbackMessage';
import { Icon } from '@/components/shared/Icon';
import { TextWithIcon } from '@/components/shared/TextWithIcon';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import { CARD_PRESSED_OPACITY, Touchable } from '@/components/shared/Touchable';
import { AdvancePassengerInformationFormScreen } from '@/core/navigation/names';
import type { Screen } from '@/core/navigation/navigator';
import { useNavigation } from '@/core/navigation/useNavigation';
import {
  getPassengerKey,
  getPassengerName,
  hasMissingPassengerInformation,
} from '@/data/bookings/rules';
import type { BookingPassenger } from '@/data/bookings/state';
import { i18n } from '@/localisation';

/**
 * `passengerUUID` has to be the result of `getPassengerKey`, because the form finds its passenger
 * by comparing that same key.
 */
const advancePassengerInformationForm = (
  pnr: string,
  passengerUUID: string,
  onSuccess: () => void,
): Screen => ({
  name: AdvancePassengerInformationFormScreen,
  passProps: { pnr, passengerUUID, onSuccess },
});

type ListProps = { pnr: string; passengers: BookingPassenger[] };

export function PassengerInformationSelectPassengersList({ pnr, passengers }: ListProps) {
  const { push } = useNavigation();
  const { setFeedbackState } = useFeedbackState();

  // The form closes itself and then calls `onSuccess`, so the message belongs to this screen's
  // feedback state and not to the form's.
  const openForm = (passenger: BookingPassenger) => {
    const { firstName, lastName } = passenger;
    // The names are those at the time of the press. A missing one becomes an empty string, so that
    // the message has a value for both placeholders.
    const tellTicketsAvailable = () =>
      setFeedbackState({
        message: i18n.t('advancePassengerInformationForm.success', {
          firstName: firstName ?? '',
          lastName: lastName ?? '',
        }),
      });
    // The same key identifies the card in the list and the passenger in the form, so it must be
    // unique within the booking.
    void push(
      advancePassengerInformationForm(pnr, getPassengerKey(passenger), tellTicketsAvailable),
    );
  };

  return (
    <View style={styles.list}>
      {passengers.map(passenger => (
        <PassengerCard
          key={getPassengerKey(passenger)}
          passenger={passenger}
          onPress={() => openForm(passenger)}
        />
      ))}
    </View>
  );
}

type CardProps = { passenger: BookingPassenger; onPress: () => void };

/**
 * `Boolean` turns an empty email into `false`, which renders nothing. Without it the empty string
 * itself would become a child of the `View`, and React Native expects strings inside text
 * components.
 */
const PassengerCard = ({ passenger, onPress }: CardProps) => (
  <Touchable pressedOpacity={CARD_PRESSED_OPACITY} onPress={onPress} style={styles.card}>
    <View style={styles.texts}>
      <CorvantaText variant="BodyLBold">{getPassengerName(passenger)}</CorvantaText>
      {Boolean(passenger.email) && (
        <CorvantaText variant="BodyM" colour={Colours.Greyscale.SteelGrey}>
          {passenger.email}
        </CorvantaText>
      )}
      {hasMissingPassengerInformation(passenger) ? (
        <TextWithIcon icon="warningTriangleFilled" colourVariant="red" textVariant="BodyMBold">
          {i18n.t('passengerInformationSelectPassengersList.missingInfo')}
        </TextWithIcon>
      ) : (
        <TextWithIcon icon="tickInCircleFilled" colourVariant="green" textVariant="BodyMBold">
          {i18n.t('passengerInformationSelectPassengersList.infoComplete')}
        </TextWithIcon>
      )}
    </View>
    <Icon icon="chevronRight" width={16} height={16} />
  </Touchable>
);

/**
 * `flex: 1` gives the texts the width that the chevron leaves, so a long name or email wraps
 * instead of pushing the chevron out of the card.
 */
const styles = StyleSheet.create({
  list: { gap: spaceTokens.s },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: spaceTokens.m,
    borderWidth: 1,
    borderColor: Colours.Greyscale.CloudGrey,
    borderRadius: 8,
  },
  texts: { flex: 1, gap: spaceTokens.xxs, marginRight: spaceTokens.m },
});
