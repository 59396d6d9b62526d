/*
 * Shows the passengers as one line of text in a pressable box, with a note below it when a
 * subscription pass applies.
 */
import { CorvantaText } from '@/components/shared/CorvantaText';
import { Colours } from '@/components/shared/tokens';
import { i18n } from '@/localisation';
import { FieldBox } from '@/screens/search/components/FieldBox';
import type { PassengerCounts } from '@/screens/search/rules/passengers';

import { getPassengersCopy } from './getPassengersCopy';

type BookingMagnetPassengerFieldProps = {
  passengers?: PassengerCounts;
  /**
   * Only hides the note about the pass. The field stays pressable, so the combination can be
   * corrected.
   */
  isInvalidPassengersPassCombination: boolean;
  onPress: () => void;
};

export function BookingMagnetPassengerField({
  passengers,
  isInvalidPassengersPassCombination,
  onPress,
}: BookingMagnetPassengerFieldProps) {
  // Used for the visible text and the spoken label, so the two can't differ. Missing passengers
  // are left to getPassengersCopy.
  const copy = getPassengersCopy(passengers);
  return (
    <FieldBox
      testID="bookingMagnet-passenger-field"
      label={`${i18n.t('bookingMagnetScreen.accessibilityLabel.passengers')} ${copy}`}
      onPress={onPress}
    >
      <CorvantaText testID="bmpf" variant="BodyLBold">
        {copy}
      </CorvantaText>
      {passengers?.premiumPass === true && !isInvalidPassengersPassCombination && (
        <CorvantaText
          testID="subscription-pass-applied-text"
          variant="BodyS"
          colour={Colours.Greyscale.SteelGrey}
        >
          {i18n.t('bookingMagnet.passengers.subscriptionPass')}
        </CorvantaText>
      )}
    </FieldBox>
  );
}
