export { PassengerTypeCode, Direction, passengerMap } from './bookings/codes';
export { useBookingConfirmationTrackScreenView } from './bookings/confirmation';
export * from './bookings/passengerInformation';
export { ANALYTICS_EVENT } from './events';
export {
  logScreenView,
  sendDataLayer,
  setAnalyticsPrivacyDetails,
  setAnalyticsUserInfo,
} from './facade';
export {
  useBookingDetailsTrackScreenView,
  useDashboardTrackScreenView,
} from './tracking/bookingViews';
export * from './tracking/pagePaths';
export { legacyTrackScreenView } from './tracking/screenView';
export { initialiseTracking } from './tracking/start';
export { useLazyTrackScreenView, useTrackScreenView } from './tracking/useTrackScreenView';
