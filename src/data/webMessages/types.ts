/** The message types of the operator's web pages. Case-sensitive. */
export const POST_MESSAGE_TYPES = {
  applePayInit: 'APPLE_PAY_INIT_PAYMENT_REQUEST',
  applePayComplete: 'APPLE_PAY_COMPLETE_PAYMENT_REQUEST',
  bpaBookingConfirmation: 'BOOKING_CONFIRMATION',
  dataLayer: 'DATALAYER_TRACKING',
  etapSuccess: 'ETAP_SUCCESS',
  changeSeatsSuccess: 'CHANGE_SEATS_SUCCESS',
  cancellationSuccess: 'CANCELLATION_SUCCESS',
  changeSeatsError: 'CHANGE_SEATS_ERROR',
  changeInboundSeatSuccess: 'CHANGE_INBOUND_SEAT_SUCCESS',
  changeOutboundSeatSuccess: 'CHANGE_OUTBOUND_SEAT_SUCCESS',
  exchangeSuccess: 'EXCHANGE_SUCCESS',
  exchangeSuccessWithInsurance: 'EXCHANGE_SUCCESS_WITH_INSURANCE',
  upgradeSuccess: 'UPGRADE_SUCCESS',
  accountUpdated: 'ACCOUNT_UPDATED',
  idealPaymentPending: 'IDEAL_PENDING',
  mealChanged: 'MEAL_CHANGED',
  closePromo: 'CLOSE_PROMO',
  bookNow: 'BOOK_NOW',
  promoToggleNotification: 'PROMO_TOGGLE_NOTIFICATION',
  tandCs: 'T_AND_CS',
  accountDeleted: 'ACCOUNT_DELETED',
  trainSearchError: 'TRAIN_SEARCH_ERROR',
  lffSearch: 'LFF_SEARCH',
} as const;

/**
 * The union of the values, not of the property names: 'BOOKING_CONFIRMATION' belongs to it,
 * 'bpaBookingConfirmation' doesn't. It follows the object, so a new entry above widens it without
 * a change here. It depends on "as const"; without that, each value would be a plain string and
 * this type would accept every text.
 */
export type PostMessageType = (typeof POST_MESSAGE_TYPES)[keyof typeof POST_MESSAGE_TYPES];
