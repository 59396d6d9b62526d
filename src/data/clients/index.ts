import { createApolloClient } from './createApolloClient';

export { ApiError, apiClient } from './apiClient';
export type { ApiResponse } from './apiClient';
export { createApolloClient, fromCustomerIdentity } from './createApolloClient';
export { ENDPOINTS } from './endpoints';
export {
  explainFailure,
  isAnswer,
  isOffline,
  isTokenRefused,
  makeSure,
  Refusal,
  UnknownOutcome,
} from './makeSure';
export { getCorvantaCid, getShortAppVersion, getUserAgent } from './identity';

/** For code outside screens. The screens share a client of their own. */
export const apolloClient = createApolloClient();
