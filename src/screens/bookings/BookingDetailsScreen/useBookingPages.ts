/*
 * Opens the operator's pages for changing seats and for the booking as a whole. Both openers build
 * an address from the reference, the surname and the locale in the store, and then go through
 * `open`, which pushes MYBScreen. handlePostMessage travels along as a prop, so that a page can
 * report back to whoever called the hook.
 */
import { isAndroid } from '@/config/device';
import { DEEPLINK_DASHBOARD, DEEPLINK_SEATING } from '@/config/manageBookingPages';
import { MYBScreen } from '@/core/navigation/names';
import { useNavigation } from '@/core/navigation/navigator';
import { useAppSelector } from '@/core/store/hooks';
import type { JourneyDirection } from '@/data/bookings/constants';
import type { PostMessageType } from '@/data/webMessages/types';
import { i18n } from '@/localisation';
import { getManageBookingUrl } from '@/screens/bookings/rules/manageBookingUrl';

type OpenedBooking = {
  pnr: string;
  lastName: string;
  /** Hears what was changed on a page. */
  handlePostMessage: (type: PostMessageType) => void;
};

/** The operator's pages that the details of a booking lead to. */
export function useBookingPages({ pnr, lastName, handlePostMessage }: OpenedBooking) {
  const { push } = useNavigation();
  const locale = useAppSelector(state => state.locale.locale);

  // The dashboard passes no title, so navBarTitle is then undefined. `void` drops the promise of
  // push: callers can't wait for the page to open.
  const open = (url: string, navBarTitle?: string) =>
    void push({
      name: MYBScreen,
      passProps: { url, pnr, lastName, navBarTitle, hideTabBar: isAndroid, handlePostMessage },
    });

  return {
    openSeats: (direction: JourneyDirection) =>
      open(
        getManageBookingUrl(DEEPLINK_SEATING, { pnr, lastName, locale, direction }),
        i18n.t('changeSeat.title.screen'),
      ),
    openDashboard: () => open(getManageBookingUrl(DEEPLINK_DASHBOARD, { pnr, lastName, locale })),
  };
}
