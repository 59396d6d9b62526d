import { useEffect, useEffectEvent, useRef } from 'react';

import { TicketsScreen, YourBookingsScreen } from '@/core/navigation/names';
import { isOpen, mergeOptions, pop, push } from '@/core/navigation/navigator';
import type { ScreenComponentProps } from '@/core/navigation/navigator';
import { TAB_YOUR_BOOKINGS } from '@/core/navigation/tabs';
import { logError, SENTRY_WEB_CONTEXT } from '@/core/services/logError';
import { dispatch, getState } from '@/core/store/access';
import { getBookingByPNR } from '@/data/bookings/selectors';
import { bookingChanged } from '@/data/bookings/slice';
import { SearchType } from '@/data/bookings/state';
import { fetchBookingDetails } from '@/data/bookings/thunks';
import { describeMessage, readPageMessage } from '@/data/webMessages/readPageMessage';
import { POST_MESSAGE_TYPES } from '@/data/webMessages/types';
import type { PostMessageType } from '@/data/webMessages/types';

type Props = ScreenComponentProps<'MYBScreen'>;

/** Closes the page first, since the screen below is waiting for the updated booking. */
async function followChange(
  type: PostMessageType,
  { componentId, pnr, lastName, handlePostMessage }: Props,
): Promise<void> {
  // A change of meals doesn't affect the tickets.
  if (type !== POST_MESSAGE_TYPES.mealChanged) dispatch(bookingChanged({ pnr }));
  await pop(componentId);
  await dispatch(fetchBookingDetails({ pnr, lastName }));
  handlePostMessage?.(type);
}

/**
 * The last details were entered, so the tickets are ready. They open on the bookings tab, unless she
 * has left the page meanwhile.
 */
async function openTickets({ componentId, pnr, lastName }: Props): Promise<void> {
  await dispatch(fetchBookingDetails({ pnr, lastName }));
  if (!isOpen(componentId)) return;
  mergeOptions(componentId, { bottomTabs: { currentTabIndex: TAB_YOUR_BOOKINGS, visible: true } });
  await pop(componentId);
  await push(YourBookingsScreen, {
    name: TicketsScreen,
    passProps: { pnr, searchType: SearchType.UPCOMING_BOOKINGS },
  });
}

/** Handles the page's messages. Here a confirmed booking means an upgrade. */
export function usePageMessages(props: Props): (text: string) => void {
  const hasEnded = useRef(false);

  /** Some pages report twice that they have finished. */
  const end = (follow: () => Promise<void>) => {
    if (!hasEnded.current) void follow();
    hasEnded.current = true;
  };

  // She may have left before the page could say that something has changed.
  const loadIfSilent = useEffectEvent(() => {
    const { pnr, lastName } = props;
    const isKnown = Boolean(getBookingByPNR(getState(), pnr));
    if (isKnown && !hasEnded.current) void dispatch(fetchBookingDetails({ pnr, lastName }));
  });
  useEffect(() => loadIfSilent, []);

  return text => {
    if (!text) return;
    const message = readPageMessage(text);
    if (!message) {
      logError('MYBScreen parse error', 'The text is no message', SENTRY_WEB_CONTEXT);
      return;
    }

    const { type } = message;
    switch (type) {
      case POST_MESSAGE_TYPES.changeSeatsSuccess:
      case POST_MESSAGE_TYPES.mealChanged:
      case POST_MESSAGE_TYPES.cancellationSuccess:
      case POST_MESSAGE_TYPES.exchangeSuccess:
      case POST_MESSAGE_TYPES.bpaBookingConfirmation:
        end(() => followChange(type, props));
        break;
      case POST_MESSAGE_TYPES.etapSuccess:
        end(() => openTickets(props));
        break;
      case POST_MESSAGE_TYPES.dataLayer:
      case POST_MESSAGE_TYPES.changeOutboundSeatSuccess:
      case POST_MESSAGE_TYPES.changeInboundSeatSuccess:
      case POST_MESSAGE_TYPES.changeSeatsError:
        break;
      default:
        logError('MYBScreen unhandled post message', describeMessage(message), SENTRY_WEB_CONTEXT);
    }
  };
}
