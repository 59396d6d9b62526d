/*
 * Draws a pressable card for a past booking, described by its earliest shown train. That one leg
 * supplies the date, both stations and the spoken hint, while the arrow and the warning icon
 * depend on the whole booking. The card keeps no state and leaves the press to its parent.
 */
import dayjs from 'dayjs';
import { useId } from 'react';
import { Pressable, View } from 'react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { Icon } from '@/components/shared/Icon';
import { Pair } from '@/components/shared/Pair';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import { isReturn, isSubsetBooking } from '@/data/bookings/rules';
import type { BookingRow } from '@/data/bookings/state';
import { i18n } from '@/localisation';
import { describeHint } from '@/platform/roles';

import { getEarliestDepartureBookingDetails } from './getEarliestDepartureBookingDetails';
import { styles as S } from './PastBooking.styles';

const { White } = Colours.Greyscale;
const { CoreNavy } = Colours.Core;

export type PastBookingProps = { booking: BookingRow; onPress: () => void };

/**
 * The two ids link the hint to the texts it repeats, because the button's own label only says
 * where it leads.
 */
export function PastBooking({ booking, onPress }: PastBookingProps) {
  const destinationId = useId();
  const departureId = useId();
  const leg = getEarliestDepartureBookingDetails(booking);
  // Without details or shown trains there is nothing to describe. This has to come after the
  // `useId` calls, since hooks must run in the same order in each render.
  if (!leg) return null;
  const date = leg.timing?.departureDate;
  // For example, '2023-07-05' becomes '05 Jul 2023'. The check matters because dayjs would turn
  // `undefined` into today and `null` into 'Invalid Date'.
  const departure = date ? dayjs(date).format('DD MMM YYYY') : '';

  return (
    <Pressable
      testID={`pastBooking-${booking.pnr}`}
      role="button"
      aria-label={i18n.t('common.label.goToBooking')}
      {...describeHint(`${leg.destination?.name ?? ''}, ${departure}`, [
        destinationId,
        departureId,
      ])}
      onPress={onPress}
      style={({ pressed }) => [S.container, pressed && S.pressed]}
    >
      <View style={S.header}>
        <View style={S.headerLeft}>
          <CorvantaText id={departureId} variant="BodyLBold" colour={White}>
            {departure}
          </CorvantaText>
          {isSubsetBooking(booking) && (
            <Icon icon="exclamation" width={16} color={White} style={S.subsetWarningIcon} />
          )}
        </View>
        <CorvantaText variant="BodyL" colour={White}>
          {booking.pnr}
        </CorvantaText>
      </View>
      <Pair
        arrow={
          <Icon
            icon={isReturn(booking.details) ? 'returnJourney' : 'singleJourney'}
            width={32}
            color={CoreNavy}
          />
        }
        style={S.body}
      >
        <Station name={leg.origin?.name} />
        <Station id={destinationId} name={leg.destination?.name} />
      </Pair>
    </Pressable>
  );
}

/**
 * Only the destination is given an id, since the hint doesn't mention the origin.
 */
const Station = ({ id, name }: { id?: string; name: string | null | undefined }) => (
  <CorvantaText id={id} variant="FunctionalHeadingXS" colour={CoreNavy} margin={spaceTokens.none}>
    {name}
  </CorvantaText>
);
