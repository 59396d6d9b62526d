import {
  CombinedGraphQLErrors,
  LinkError,
  ServerError,
  ServerParseError,
} from '@apollo/client/errors';

import { ApiError } from '@/data/clients/apiClient';

/** What failed, as short as reports want it: the status of the answer where there was one. */
export function getApiCallErrorCode(failure: unknown): string {
  if (ServerError.is(failure) || ServerParseError.is(failure)) return String(failure.statusCode);
  if (LinkError.is(failure) || CombinedGraphQLErrors.is(failure)) return failure.message;
  if (failure instanceof ApiError) return String(failure.response?.status ?? 503);
  return '500';
}
