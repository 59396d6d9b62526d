export { describeTraveller, initialiseAirship } from './start';
export { setPushLanguage } from './language';
export { useAirshipDeeplinks } from './useAirshipDeeplinks';
