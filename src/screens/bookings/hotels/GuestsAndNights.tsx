/*
 * Draws the guests and nights of a hotel stay side by side, each number with an icon.
 */
import { View } from 'react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { Icon } from '@/components/shared/Icon';
import type { IconName } from '@/components/shared/Icon';
import { i18n } from '@/localisation';

import { styles as S } from './hotels.styles';

type GuestsAndNightsProps = {
  guestCount: number | null | undefined;
  numberOfNights: number | null | undefined;
};

/** Leaves out numbers that aren't known. */
export function GuestsAndNights({ guestCount, numberOfNights }: GuestsAndNightsProps) {
  // Zero counts as unknown here. Returning early avoids an empty container with its styling.
  if (!guestCount && !numberOfNights) return null;
  // `Boolean` matters for zero: `0 && ...` yields 0, which React Native can't draw outside a text
  // element. The `?? 0` satisfies the types, since the check before it has already ruled out null.
  return (
    <View style={S.detailsContainer}>
      {Boolean(guestCount) && (
        <Detail
          icon="userFilled"
          text={i18n.t('yourBookings.hotel.guests', { count: guestCount ?? 0 })}
        />
      )}
      {Boolean(numberOfNights) && (
        <Detail
          icon="nightsFilled"
          text={i18n.t('yourBookings.hotel.nights', { count: numberOfNights ?? 0 })}
        />
      )}
    </View>
  );
}

const Detail = ({ icon, text }: { icon: IconName; text: string }) => (
  <View style={S.detail}>
    <Icon icon={icon} />
    <CorvantaText>{text}</CorvantaText>
  </View>
);
