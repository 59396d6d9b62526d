import { TicketsScreen, YourBookingsScreen } from '@/core/navigation/names';
import { mergeOptions, pop, push } from '@/core/navigation/navigator';
import type { ScreenComponentProps } from '@/core/navigation/navigator';
import { TAB_YOUR_BOOKINGS } from '@/core/navigation/tabs';
import { logError, SENTRY_WEB_CONTEXT } from '@/core/services/logError';
import { dispatch } from '@/core/store/access';
import { removeTicketsFromBooking } from '@/data/bookings/slice';
import { SearchType } from '@/data/bookings/state';
import { fetchBookingDetails } from '@/data/bookings/thunks';
import { describeMessage, readPageMessage } from '@/data/webMessages/readPageMessage';
import { POST_MESSAGE_TYPES } from '@/data/webMessages/types';
import type { PostMessageType } from '@/data/webMessages/types';

type Props = ScreenComponentProps<'MYBScreen'>;

/**
 * The page closes first, and its screen with all properties: the opener waits below for the booking as
 * it is now.
 */
async function followChange(
  type: PostMessageType,
  { componentId, pnr, lastName, handlePostMessage }: Props,
  { keepsTickets = false } = {},
): Promise<void> {
  await pop(componentId);
  await dispatch(fetchBookingDetails({ pnr, lastName }));
  if (!keepsTickets) dispatch(removeTicketsFromBooking({ pnr }));
  handlePostMessage?.(type);
}

/** The last details were given, so the tickets are ready: they open on the bookings' own tab. */
async function openTickets({ componentId, pnr, lastName }: Props): Promise<void> {
  await dispatch(fetchBookingDetails({ pnr, lastName }));
  mergeOptions(componentId, { bottomTabs: { currentTabIndex: TAB_YOUR_BOOKINGS, visible: true } });
  await pop(componentId);
  await push(YourBookingsScreen, {
    name: TicketsScreen,
    passProps: { pnr, searchType: SearchType.UPCOMING_BOOKINGS },
  });
}

/** Does what a message of the page asks for. A confirmed booking is the end of an upgrade here. */
export async function followPageMessage(text: string, props: Props): Promise<void> {
  if (!text) return;
  const message = readPageMessage(text);
  if (!message) {
    logError('MYBScreen parse error', 'The text is no message', SENTRY_WEB_CONTEXT);
    return;
  }

  const { type } = message;
  switch (type) {
    case POST_MESSAGE_TYPES.changeSeatsSuccess:
    case POST_MESSAGE_TYPES.cancellationSuccess:
    case POST_MESSAGE_TYPES.exchangeSuccess:
    case POST_MESSAGE_TYPES.bpaBookingConfirmation:
      return followChange(type, props);
    case POST_MESSAGE_TYPES.mealChanged:
      return followChange(type, props, { keepsTickets: true });
    case POST_MESSAGE_TYPES.etapSuccess:
      return openTickets(props);
    case POST_MESSAGE_TYPES.dataLayer:
    case POST_MESSAGE_TYPES.changeOutboundSeatSuccess:
    case POST_MESSAGE_TYPES.changeInboundSeatSuccess:
    case POST_MESSAGE_TYPES.changeSeatsError:
      return undefined;
    default:
      logError('MYBScreen unhandled post message', describeMessage(message), SENTRY_WEB_CONTEXT);
      return undefined;
  }
}
