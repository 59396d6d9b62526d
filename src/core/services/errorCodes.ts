/*
 * Finds error codes in service responses of unknown shape and turns them into codes, translation
 * keys or yes/no answers for the app. Every lookup goes through readPath, so a missing part gives
 * undefined instead of throwing. Each function then picks its own fallback. The paths differ by
 * service, and some start at the error and others at the response, so check what a caller passes
 * in.
 */
import type { TranslationKey } from '@/localisation';

export const afterSalesErrors = {
  AFTERSALES_603: 'AFTERSALES_603',
  GENERAL_ERROR: 'AFTERSALES_GENERAL_ERROR',
} as const;

/** Reads a nested value of a service's response; undefined if any part of the path is missing. */
const readPath = (answer: unknown, ...path: (string | number)[]): unknown =>
  path.reduce<unknown>(
    (value, key) =>
      typeof value === 'object' && value !== null ? Reflect.get(value, key) : undefined,
    answer,
  );

/**
 * The overloads promise a string only when a fallback is given.
 */
export function getErrorCode(response: unknown, fallback: string): string;
export function getErrorCode(response: unknown, fallback?: string): string | undefined;
export function getErrorCode(response: unknown, fallback?: string): string | undefined {
  const code = readPath(response, 'data', 'error', 'code');
  // A numeric or empty code counts as missing, so { data: { error: { code: 603 } } } gives the
  // fallback.
  return typeof code === 'string' && code !== '' ? code : fallback;
}

const sharePointsErrors: Record<string, TranslationKey> = {
  'resource.sharePoints.not.found': 'club.sharePoints.validation.recipientNumber',
  'request.sharePoints.share.yourself': 'club.sharePoints.validation.recipientNumber',
  'resource.sharePoints.total.limit': 'club.sharePoints.errors.totalLimit',
  'resource.sharePoints.unique.memberslimit': 'club.sharePoints.errors.membersLimit',
  'resource.sharePoints.receive.limit': 'club.sharePoints.errors.receiveLimit',
  'request.sharePoints.recipient.status.invalid': 'club.sharePoints.errors.recipientStatusInvalid',
  'resource.sharePoints.points.limit': 'club.sharePoints.errors.pointsLimit',
};

/** The text if the service doesn't name a reason. */
export const UNEXPLAINED = 'accounts.feedback.generalError' satisfies TranslationKey;

/** Explains a refusal. GraphQL services name its code in the error's extensions. */
export function getSharePointsError(error: unknown): TranslationKey {
  // This code is only the fallback: one at response.data.error.code wins. If both are missing,
  // String makes it 'undefined', which isn't in the table, so the result is UNEXPLAINED.
  const code = readPath(error, 'errors', 0, 'extensions', 'code');
  return sharePointsErrors[getErrorCode(readPath(error, 'response'), String(code))] ?? UNEXPLAINED;
}

export function getAfterSalesErrorCode(response: unknown): string {
  const code = readPath(response, 'data', 'error', 'errors', 0, 'code');
  // Compares with the keys but returns the value. 'AFTERSALES_603' comes back unchanged, while an
  // unlisted code becomes 'AFTERSALES_GENERAL_ERROR'.
  const known = Object.entries(afterSalesErrors).find(([name]) => name === code);
  return known?.[1] ?? afterSalesErrors.GENERAL_ERROR;
}

/**
 * A status of 0 also becomes 500, because || replaces every falsy value.
 */
export const getErrorStatus = (error: unknown): unknown => readPath(error, 'status') || 500;

/**
 * Here the service puts plain text where getErrorCode expects an object, and the text must match
 * exactly.
 */
export const isBookingNotFound = (error: unknown): boolean =>
  readPath(error, 'response', 'data', 'error') === 'No booking available';

/**
 * Reads data directly, without the response level that isBookingNotFound goes through. Fewer than
 * two messages give false.
 */
export const isBookingDeparted = (error: unknown): boolean =>
  readPath(error, 'data', 'error', 'messages', 1, 'code') === 'ETAP_623';
