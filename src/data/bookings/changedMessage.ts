import { getState } from '@/core/store/access';
import { POST_MESSAGE_TYPES } from '@/data/webMessages/types';
import { i18n } from '@/localisation';
import type { TranslationKey } from '@/localisation';

import { getValidPassengers, legsOf } from './rules';
import { getBookingByPNR } from './selectors';
import type { Booking } from './state';

/**
 * By the message type that the manage-booking page posts. There, a confirmed booking means an
 * upgrade.
 */
const MESSAGES: ReadonlyMap<string, TranslationKey> = new Map([
  [POST_MESSAGE_TYPES.changeSeatsSuccess, 'common.label.seatsChanged'],
  [POST_MESSAGE_TYPES.mealChanged, 'common.label.mealChanged'],
  [POST_MESSAGE_TYPES.cancellationSuccess, 'common.label.bookingCancelled'],
  [POST_MESSAGE_TYPES.bpaBookingConfirmation, 'common.label.bookingUpgraded'],
  [POST_MESSAGE_TYPES.exchangeSuccess, 'common.label.bookingExchanged'],
]);

/** Used instead while the app couldn't load the new tickets. */
const MESSAGES_WITHOUT_TICKETS: typeof MESSAGES = new Map([
  [POST_MESSAGE_TYPES.changeSeatsSuccess, 'common.label.seatsChangedPostEtap'],
  [POST_MESSAGE_TYPES.exchangeSuccess, 'common.label.bookingExchangedPostEtap'],
]);

/**
 * Whether others still travel, or on another train. A booking that couldn't be loaded again says
 * nothing about the cancellation.
 */
const isPartlyCancelled = (details: Booking | null | undefined): boolean =>
  legsOf(details).some(leg => leg.products?.some(({ isCancelled }) => isCancelled)) &&
  getValidPassengers(details).length > 0;

/** The text shown after a change. Null for all other messages. */
export function getBookingChangedMessage(messageType: string, pnr: string): string | null {
  const { details, isOutdated } = getBookingByPNR(getState(), pnr) ?? {};
  if (messageType === POST_MESSAGE_TYPES.cancellationSuccess && isPartlyCancelled(details)) {
    return i18n.t('cancel.label.bookingChanged');
  }
  const key =
    (isOutdated && MESSAGES_WITHOUT_TICKETS.get(messageType)) || MESSAGES.get(messageType);
  return key ? i18n.t(key) : null;
}
