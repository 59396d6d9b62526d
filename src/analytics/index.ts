export { ANALYTICS_EVENT } from './events';
export {
  logScreenView,
  sendDataLayer,
  setAnalyticsPrivacyDetails,
  setAnalyticsUserInfo,
} from './facade';
