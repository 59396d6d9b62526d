import { MYBScreen } from '@/core/navigation/names';
import type { Screen } from '@/core/navigation/navigator';
import { interpolateUrl } from '@/core/services/interpolateUrl';
import type { JourneyDirection } from '@/data/bookings/constants';
import { getDeeplinks } from '@/data/bookings/deeplinks';
import type { Deeplink } from '@/data/bookings/deeplinks';
import type { Booking } from '@/data/bookings/state';
import type { PostMessageType } from '@/data/webMessages/types';
import { i18n } from '@/localisation';
import type { TranslationKey } from '@/localisation';

/** The operator's pages for a booking. Pages without a title show their own. */
const PAGES = {
  dashboard: { deeplink: 'DEEPLINK_DASHBOARD' },
  seats: { deeplink: 'DEEPLINK_SEATING', title: 'changeSeat.title.screen' },
  meals: { deeplink: 'DEEPLINK_CHANGE_MEALS' },
  upgrade: { deeplink: 'DEEPLINK_UPGRADE_BOOKING' },
  exchangeForOne: { deeplink: 'DEEPLINK_EXCHANGE_SINGLE_PASSENGER' },
  exchangeForSeveral: { deeplink: 'DEEPLINK_EXCHANGE_MULTI_PASSENGER' },
  cancelForOne: { deeplink: 'DEEPLINK_CANCEL_SINGLE_PASSENGER' },
  cancelForSeveral: { deeplink: 'DEEPLINK_CANCEL_MULTI_PASSENGER' },
  anotherTrain: { deeplink: 'DEEPLINK_CHANGE_SEATS' },
  refund: { deeplink: 'DEEPLINK_REFUND' },
} satisfies Record<string, { deeplink: Deeplink; title?: TranslationKey }>;

export type BookingPage = keyof typeof PAGES;

/** Values for the placeholders in some pages' addresses. */
export type BookingPageValues = {
  direction?: JourneyDirection;
  /** The passengers' numbers, separated by commas. */
  passengerIds?: string;
  /** How the money for a disrupted journey is paid back. */
  method?: 'VOUCHER' | 'CC';
  /** How a cancelled booking was paid for. */
  refundMethod?: string | null;
};

type OpenedBooking = {
  pnr: string;
  lastName: string;
  /** The market code. */
  locale: string;
  /** Called when something was changed on the page. */
  handlePostMessage?: (type: PostMessageType) => void;
};

/** The screen that shows one of these pages, to be passed to `push`. */
export const getBookingPage = (
  page: BookingPage,
  { pnr, lastName, locale, handlePostMessage }: OpenedBooking,
  values?: BookingPageValues,
): Screen<typeof MYBScreen> => {
  const { deeplink, title }: { deeplink: Deeplink; title?: TranslationKey } = PAGES[page];
  const url = interpolateUrl(getDeeplinks(locale, pnr, lastName)?.[deeplink] ?? '', values);
  const navBarTitle = title && i18n.t(title);
  return { name: MYBScreen, passProps: { url, pnr, lastName, navBarTitle, handlePostMessage } };
};

/**
 * The operator's pages use only the number of "passenger_1". Without an id its place between the commas
 * is empty.
 */
export const getPassengerNumbers = ({ passengers }: Pick<Booking, 'passengers'>) =>
  (passengers ?? []).map(({ id }) => id?.split('_')[1] ?? '').join(',');
