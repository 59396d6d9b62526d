import {
  DEEPLINK_CHANGE_SEATS,
  DEEPLINK_DASHBOARD,
  DEEPLINK_REFUND,
  DEEPLINK_SEATING,
} from '@/config/manageBookingPages';
import { MYBScreen } from '@/core/navigation/names';
import type { Screen } from '@/core/navigation/navigator';
import { interpolateUrl } from '@/core/services/interpolateUrl';
import type { JourneyDirection } from '@/data/bookings/constants';
import type { PostMessageType } from '@/data/webMessages/types';
import { getLocaleLanguage, i18n } from '@/localisation';
import type { TranslationKey } from '@/localisation';

/** The operator's pages for a booking. Pages without a title show their own. */
const PAGES = {
  dashboard: { template: DEEPLINK_DASHBOARD },
  seats: { template: DEEPLINK_SEATING, title: 'changeSeat.title.screen' },
  anotherTrain: { template: DEEPLINK_CHANGE_SEATS },
  refund: { template: DEEPLINK_REFUND },
} satisfies Record<string, { template: string; title?: TranslationKey }>;

export type BookingPage = keyof typeof PAGES;

/** Values for the placeholders in some pages' addresses. */
export type BookingPageValues = {
  direction?: JourneyDirection;
  /** The passengers' numbers, separated by commas, and how they get their money back. */
  passengerIds?: string;
  method?: 'VOUCHER' | 'CC';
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
  const { template, title }: { template: string; title?: TranslationKey } = PAGES[page];
  const url = interpolateUrl(template, {
    ...values,
    pnr,
    locale,
    surname: lastName,
    language: getLocaleLanguage(locale),
  });
  const navBarTitle = title && i18n.t(title);
  return { name: MYBScreen, passProps: { url, pnr, lastName, navBarTitle, handlePostMessage } };
};
