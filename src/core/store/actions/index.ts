/** For code outside the store. Files inside it import the single files. */
export {
  generateCid,
  setAppInstanceIdAndSessionionId,
  setAppVersion,
} from '../slices/app/installation';
export { setAppState } from '../slices/app/actions';
export { setAnalyticsFlag } from '../slices/app/analyticsConsent';
export {
  resetAppNotificationOptions,
  setJourneyAlertsFlag,
  setOffersAndDealsAlertsFlag,
} from '../slices/app/notificationOptions';
export {
  authRefreshFailedShowLoginAction,
  authRefreshFailedShowLoginCompletedAction,
  connectionState,
} from '../slices/connection/legacyActions';
export { setCountry, setDefaultCountry } from '../legacy/countryData/actions';
export {
  resetExchangeBookingWithInsurance,
  resetManageBookingChange,
  setManageBookingChange,
} from '../legacy/manageBooking/actions';
export { didRateApp } from '../legacy/rateApp/actions';
export { setPNRSurname } from '../legacy/retrieveBooking/actions';
export {
  changeStationSelection,
  setRTTIRecentStations,
  setRTTIStationSelect,
} from '../legacy/rtti/actions';
export { requestRTTIStations, requestRTTITrainTimes } from '../legacy/rtti/thunks';
export {
  receivedTickets,
  requestingTickets,
  requestTicketsFailed,
  setPassbookOpenedStatus,
  setTicketsIndexLookup,
} from '../legacy/tickets/actions';
export { removeTicket, requestTickets } from '../legacy/tickets/thunks';
export { requestBookingDetails } from '@/data/bookings/requestBookingDetails';
export { logoutUser } from '@/data/customer/logoutUser';
export {
  getProfile,
  registerClubCorvantaUser,
  registrationSuccessReset,
  resetAuthenticationState,
  updateUser,
} from './account';
export { setCampaign } from './campaign';
export {
  clearClubCorvantaFeedbackMessage,
  updateClubCorvantaRegistration,
  updateUserRedeemablePoints,
} from './club';
export { setLocale } from './setLocale';
