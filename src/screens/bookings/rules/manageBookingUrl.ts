import { interpolateUrl } from '@/core/services/interpolateUrl';
import type { JourneyDirection } from '@/data/bookings/constants';
import { getLocaleLanguage } from '@/localisation';

type BookingOnPage = {
  pnr: string;
  lastName: string;
  /** The market code. */
  locale: string;
  direction?: JourneyDirection;
};

/** The address of one of the operator's pages for a booking. */
export const getManageBookingUrl = (
  template: string,
  { pnr, lastName, locale, direction }: BookingOnPage,
): string =>
  interpolateUrl(template, {
    pnr,
    surname: lastName,
    locale,
    language: getLocaleLanguage(locale),
    direction,
  });
