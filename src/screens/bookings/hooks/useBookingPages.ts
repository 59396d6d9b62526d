import { useNavigation } from '@/core/navigation/useNavigation';
import { useAppSelector } from '@/core/store/hooks';
import type { PostMessageType } from '@/data/webMessages/types';
import { getBookingPage } from '@/screens/bookings/rules/bookingPages';
import type { BookingPage, BookingPageValues } from '@/screens/bookings/rules/bookingPages';

type OpenedBooking = {
  pnr: string;
  lastName: string;
  /** Called after a page has changed something and the booking has been reloaded. */
  handlePostMessage?: (type: PostMessageType) => void;
};

/** Opens the operator's pages for a booking. */
export function useBookingPages({ pnr, lastName, handlePostMessage }: OpenedBooking) {
  const { push } = useNavigation();
  const locale = useAppSelector(state => state.locale.locale);

  const openBookingPage = (page: BookingPage, values?: BookingPageValues) =>
    void push(getBookingPage(page, { pnr, lastName, locale, handlePostMessage }, values));

  return { openBookingPage };
}
