/*
 * Draws a booking's reference in a rounded chip, after its translated label. The bold text is
 * nested in the other so that they run on as one, parted by the template's trailing space.
 */
import { View } from 'react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { Colours } from '@/components/shared/tokens';
import { i18n } from '@/localisation';

import { bookingDetailsStyles } from './BookingDetails.styles';

const { White } = Colours.Greyscale;

export const BookingChip = ({ reference }: { reference: string }) => (
  <View testID="booking-chip" style={bookingDetailsStyles.bookingChip}>
    <CorvantaText colour={White}>
      {`${i18n.t('common.label.booking')} `}
      <CorvantaText variant="BodyLBold" colour={White}>
        {reference}
      </CorvantaText>
    </CorvantaText>
  </View>
);
