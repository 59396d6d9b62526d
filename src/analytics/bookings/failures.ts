import {
  CombinedGraphQLErrors,
  LinkError,
  ServerError,
  ServerParseError,
} from '@apollo/client/errors';

import { ApiError } from '@/data/clients/apiClient';

const isFromGraphQL = (failure: unknown): failure is Error =>
  LinkError.is(failure) || CombinedGraphQLErrors.is(failure);

/** What failed, as short as reports want it: the status of the answer where there was one. */
export function getApiCallErrorCode(failure: unknown): string {
  if (ServerError.is(failure) || ServerParseError.is(failure)) return String(failure.statusCode);
  if (failure instanceof ApiError) return String(failure.response?.status ?? 503);
  return isFromGraphQL(failure) ? failure.message : '500';
}
