import { interpolateUrl } from '@/core/services/interpolateUrl';
import type { JourneyDirection } from '@/data/bookings/constants';
import { getLocaleLanguage } from '@/localisation';

type BookingOnPage = {
  pnr: string;
  lastName: string;
  /** The market code. */
  locale: string;
  direction?: JourneyDirection;
  /** The passengers' numbers, joined by commas, and how they get their money back. */
  passengerIds?: string;
  method?: 'VOUCHER' | 'CC';
};

/** The address of one of the operator's pages for a booking. */
export const getManageBookingUrl = (
  template: string,
  { lastName, ...values }: BookingOnPage,
): string =>
  interpolateUrl(template, {
    ...values,
    surname: lastName,
    language: getLocaleLanguage(values.locale),
  });
