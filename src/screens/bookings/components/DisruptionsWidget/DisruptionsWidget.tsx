/*
 * Looks up the disrupted legs of a booking and renders nothing if there are none. The reason of a
 * leg decides how its card behaves: DISRUPTION_PRR puts the refund options inside the card, while
 * any other reason leaves the card without children. The options are filled from the booking and
 * from the leg's station names in the current locale. All cards share a single e-voucher sheet:
 * the options ask for it through a callback, and the widget holds the state that shows or hides
 * it.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { useAppSelector } from '@/core/store/hooks';
import { AOP } from '@/data/bookings/constants';
import type { Booking, Leg } from '@/data/bookings/state';
import { PaymentMethodEnum } from '@/data/schema/gateway.generated';
import type { PostMessageType } from '@/data/webMessages/types';
import { EVouchers } from '@/screens/bookings/components/EVouchers';
import { getPassengerNumbers } from '@/screens/bookings/rules/bookingPages';
import { getDisruptedLegs, getDisruptionReason } from '@/screens/bookings/rules/disruptedLegs';
import { getTrainWords } from '@/screens/bookings/rules/trainWords';

import { DisruptedTrain } from './DisruptedTrain';
import { DisruptionPRR } from './DisruptionPRR';
import { styles as S } from './DisruptionsWidget.styles';

export type DisruptionsWidgetProps = {
  booking: Booking | null | undefined;
  surname: string;
  /** Called with the reason if the card has no options to open. */
  onPress: (reason: string) => void;
  /** The reason of the card that the traveller pressed. Its options start open. */
  openType?: string;
  withMargin?: boolean;
  /**
   * If false, even a card with the reason DISRUPTION_PRR gets no options.
   */
  showOptions?: boolean;
  /** Called when something was changed on the operator's pages. */
  handleDisruptionOptionUpdated?: (type: PostMessageType) => void;
};

/** One card for each disrupted train of the booking, with the traveller's options. */
export function DisruptionsWidget({
  booking,
  surname,
  onPress,
  openType,
  withMargin = false,
  showOptions = true,
  handleDisruptionOptionUpdated,
}: DisruptionsWidgetProps) {
  const locale = useAppSelector(state => state.locale.locale);
  const [isEvoucherInfoShown, setIsEvoucherInfoShown] = useState(false);
  const legs = getDisruptedLegs(booking);
  // Must stay below the hooks, because React needs the same hooks to run on each render, also when
  // nothing is drawn.
  if (!booking?.passengers?.length || legs.length === 0) return null;

  // Called during render for legs that have options. One cash payment among several is enough to
  // make the refund unavailable, while a booking without a payments list counts as refundable.
  const drawOptions = (leg: Leg) => {
    const { origin, destination } = getTrainWords(leg, locale);
    return (
      <DisruptionPRR
        pnr={booking.reference}
        surname={surname}
        passengerIds={getPassengerNumbers(booking)}
        origin={origin}
        destination={destination}
        refundAvailable={isRefundAvailable(booking)}
        onSuccess={handleDisruptionOptionUpdated}
        handleOpenEvoucherInfo={() => setIsEvoucherInfoShown(true)}
      />
    );
  };

  return (
    <View style={[S.container, withMargin && S.withMargin]}>
      {legs.map((leg, index) => {
        const reason = getDisruptionReason(leg);
        // For example, CANCELLATION_PRR gives false whatever showOptions says, so that card has no
        // children.
        const hasOptions = showOptions && reason === AOP.DISRUPTION_PRR;
        return (
          <DisruptedTrain
            key={index}
            leg={leg}
            arrowType="chevronRight"
            showOptions={hasOptions}
            isCollapsed={openType !== AOP.DISRUPTION_PRR}
            onPress={() => onPress(reason)}
          >
            {hasOptions && drawOptions(leg)}
          </DisruptedTrain>
        );
      })}
      <EVouchers show={isEvoucherInfoShown} onClose={() => setIsEvoucherInfoShown(false)} />
    </View>
  );
}

/** Cash can't be refunded to a card. */
const isRefundAvailable = ({ payments }: Booking) =>
  !payments?.some(({ method }) => method === PaymentMethodEnum.CASH);
