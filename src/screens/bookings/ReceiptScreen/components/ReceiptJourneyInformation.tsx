/*
 * Sums up the journey on the receipt: the route, the day of each direction and the number of
 * passengers. Each line is drawn only if its data is there, so a booking with gaps gives a shorter
 * block.
 */
import { View } from 'react-native';

import { LegacyCorvantaText } from '@/components/legacy/LegacyCorvantaText';
import { TEXT_COLOUR_PRIMARY } from '@/components/legacy/theme';
import { Icon } from '@/components/shared/Icon';
import { useAppSelector } from '@/core/store/hooks';
import type { Booking, Leg } from '@/data/bookings/state';
import { i18n } from '@/localisation';
import { getVireoStationByUic } from '@/stations/lookup';

import { styles as S } from '../ReceiptScreen.styles';
import { formatDay } from '../rules/transaction';

export function ReceiptJourneyInformation({ booking }: { booking: Booking }) {
  const locale = useAppSelector(state => state.locale.locale);
  // Prefers the city in the traveller's language and falls back to the name that came with the
  // leg. Undefined if neither is known, which leaves out the whole route.
  const getCity = (station: Leg['origin'] | undefined) =>
    getVireoStationByUic({ uic: station?.uic ?? '', locale })?.city ?? station?.name;

  const { outbound, inbound, passengers } = booking;
  const origin = getCity(outbound?.[0]?.origin);
  // The last leg counts, not the first: London to Brussels to Cologne reads London, Cologne.
  const destination = getCity(outbound?.at(-1)?.destination);
  const goingOut = formatDay(outbound?.[0]?.timing?.departureDate);
  const comingBack = formatDay(inbound?.[0]?.timing?.departureDate);
  // Compared with zero below, because a bare 0 would be drawn as text outside a text component,
  // which React Native doesn't allow.
  const count = passengers?.length ?? 0;

  return (
    <View style={S.journey}>
      {origin && destination && (
        // Not one text: a line that is too long breaks at the arrow.
        <View style={S.route}>
          <View style={S.origin}>
            <LegacyCorvantaText style={[S.large, S.label]}>{origin}</LegacyCorvantaText>
            <Icon icon="arrowRight" width={16} height={16} color={TEXT_COLOUR_PRIMARY} />
          </View>
          <LegacyCorvantaText style={S.large}>{destination}</LegacyCorvantaText>
        </View>
      )}
      {goingOut && <TravelDay label={i18n.t('receipt.label.goingOut')} day={goingOut} />}
      {comingBack && <TravelDay label={i18n.t('receipt.label.comingBack')} day={comingBack} />}
      {count > 0 && (
        <LegacyCorvantaText center>
          {`${count} ${i18n.t(count === 1 ? 'receipt.label.passenger' : 'receipt.label.passengers')} `}
        </LegacyCorvantaText>
      )}
    </View>
  );
}

const TravelDay = ({ label, day }: { label: string; day: string }) => (
  <LegacyCorvantaText center>
    {`${label} `}
    <LegacyCorvantaText style={S.medium}>{day}</LegacyCorvantaText>
  </LegacyCorvantaText>
);
