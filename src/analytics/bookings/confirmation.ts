/*
 * Reports a purchase to Tealium when the confirmation screen has a booking. trackPurchase joins
 * the store's state with the reference and the booking's details, and createConfirmationViewParams
 * turns them into one flat object, which tealiumTrackView receives. Helpers for the customer,
 * order, payment, timing, journey, passengers, products and vouchers each supply some of its
 * fields.
 */
import { getState } from '@/core/store/access';
import type { RootState } from '@/core/store/rootState';
import type { Booking } from '@/data/bookings/state';
import { getLocaleLanguage, getLocaleMarket } from '@/localisation/markets';
import { sha256 } from '@/platform/digest';

import { tealiumTrackView } from '../tracking/messages';
import { BOOKING_CONFIRMATION_SCREEN } from '../tracking/pagePaths';
import type { TravellerSlices } from '../tracking/screenView';
import { describeCustomer, describeNotifications, getUserId } from '../tracking/traveller';
import { getJourneyInfo } from './journey';
import { getPassengerInfo } from './passengers';
import { getPaymentInfo, getTransactionDate } from './payment';
import { getProductInfo } from './products';
import { getTimingInfo } from './timing';
import { getVoucherInfo } from './vouchers';

const getUserInfo = ({ user: { account }, app }: Pick<RootState, 'user' | 'app'>) => ({
  user_id: getUserId(app),
  user_joined_session_id: app.appInstanceIdAndSessionId,
  notifications_detail: describeNotifications(
    app.notificationsEnabled.journeyAlerts,
    app.notificationsEnabled.offers,
  ),
  ...describeCustomer(account),
});

/**
 * Asynchronous only because of the hash. Without a transaction date the order id is the booking
 * reference alone.
 */
async function getOrderInfo(booking: Booking, pnr: string, { account }: RootState['user']) {
  return {
    pnr,
    order_id: `${getTransactionDate(booking) ?? ''}${pnr}`,
    order_revenue: booking.totalPriceWithCurrency?.toString() ?? '',
    purchase_hashedemail: await sha256(booking.customer?.email ?? ''),
    customer_hashedemail: account?.customerId,
    ecommerce_action: 'purchase',
    transactionType: 'train booking',
  };
}

type Purchase = Required<TravellerSlices> & { pnr: string; bookingDetails: Booking };

/**
 * The parts are spread into one object, so if two of them share a key, the later one wins. Keep
 * the order in mind when adding fields.
 */
export const createConfirmationViewParams = async ({
  user,
  locale: { locale },
  app,
  pnr,
  bookingDetails,
}: Purchase) => ({
  screen_name: BOOKING_CONFIRMATION_SCREEN,
  analytics_enabled: String(Boolean(app.analyticsFlag)),
  isLoggedIn: user.account !== null,
  language: getLocaleLanguage(locale),
  market: getLocaleMarket(locale),
  ...getUserInfo({ user, app }),
  ...(await getOrderInfo(bookingDetails, pnr, user)),
  ...getPaymentInfo(bookingDetails),
  ...getTimingInfo(bookingDetails),
  ...getJourneyInfo(bookingDetails),
  ...getPassengerInfo(bookingDetails),
  ...getProductInfo(bookingDetails),
  ...getVoucherInfo(bookingDetails),
});

type Confirmed = { pnr: string; booking: { details: Booking | null } | null | undefined };

/**
 * A report that can't be created is dropped: the traveller has paid, and nothing may interfere with
 * that.
 */
async function trackPurchase({ pnr, booking }: Confirmed): Promise<void> {
  // The booking or its details can still be missing at a call, and then nothing is sent. Calls
  // aren't remembered, so each one with details creates a report.
  if (!booking?.details) return;

  try {
    // Reads the store at the time of the call, not when the screen gets the function.
    const purchase = { ...getState(), pnr, bookingDetails: booking.details };
    // The await has to stay inside the `try`: it brings a rejected hash to the `catch`, like an
    // error thrown by a helper.
    tealiumTrackView(await createConfirmationViewParams(purchase));
  } catch {
    // Not awaited by callers.
  }
}

/** Returns the function that the confirmation screen calls each time its booking is stored. */
export const useBookingConfirmationTrackScreenView = () => trackPurchase;
