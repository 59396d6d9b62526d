import { atAppServer } from './appServer';
import { setting } from './setting';

/** The user pool that customers sign in against. */
export const COGNITO_CONFIG = {
  USER_POOL_ID: setting(BUILD_SETTINGS.AWS_COGNITO_USER_POOL_ID),
  CLIENT_ID: setting(BUILD_SETTINGS.AWS_COGNITO_CLIENT_ID),
  ENDPOINT: atAppServer(BUILD_SETTINGS.AWS_COGNITO_ENDPOINT),
};
