export { customDimensionsMiddleware } from './customDimensions';
export { hasLoggedInMiddleware } from './hasLoggedIn';
export { notificationRequestMiddleware } from './notificationRequest';
export { permissionsMiddleware } from './permissions';
export { recentStationsMiddleware } from './recentStations';
