import { redactUrl } from '@/components/shared/CorvantaWebView/redactUrl';
import { useNavigation } from '@/core/navigation/useNavigation';
import { openExternalLink } from '@/core/services/links';
import { useAppSelector } from '@/core/store/hooks';
import { getDeeplinks } from '@/data/bookings/deeplinks';
import type { PostMessageType } from '@/data/webMessages/types';
import { getBookingPage } from '@/screens/bookings/rules/bookingPages';
import type { BookingPage, BookingPageValues } from '@/screens/bookings/rules/bookingPages';

type OpenedBooking = {
  pnr: string;
  lastName: string;
  /** The market whose pages open. By default it is the app's. */
  market?: string | null;
  /** Called after a page has changed something and the booking has been reloaded. */
  handlePostMessage?: (type: PostMessageType) => void;
};

/** Opens the operator's pages for a booking. */
export function useBookingPages({ pnr, lastName, market, handlePostMessage }: OpenedBooking) {
  const { push } = useNavigation();
  const appMarket = useAppSelector(state => state.locale.locale);
  const locale = market || appMarket;

  const openBookingPage = (page: BookingPage, values?: BookingPageValues) =>
    void push(getBookingPage(page, { pnr, lastName, locale, handlePostMessage }, values));

  /** Reference and surname open the booking, so the address is reported without them. */
  const openInBrowser = () => {
    const address = getDeeplinks(locale, pnr, lastName)?.DEEPLINK_DASHBOARD ?? '';
    const reported = redactUrl(address, [pnr, lastName]);
    openExternalLink('bookingSummary.links.fullDetails', address, reported);
  };

  return { openBookingPage, openInBrowser };
}
