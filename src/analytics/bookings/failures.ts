import {
  CombinedGraphQLErrors,
  LinkError,
  ServerError,
  ServerParseError,
} from '@apollo/client/errors';

import { ApiError } from '@/data/clients/apiClient';

const isFromGraphQL = (failure: unknown): failure is Error =>
  LinkError.is(failure) || CombinedGraphQLErrors.is(failure);

/** A short description of a failure for reports: the status of the response, if there was one. */
export function getApiCallErrorCode(failure: unknown): string {
  if (ServerError.is(failure) || ServerParseError.is(failure)) return String(failure.statusCode);
  if (failure instanceof ApiError) return String(failure.response?.status ?? 503);
  return isFromGraphQL(failure) ? failure.message : '500';
}
