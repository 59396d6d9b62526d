/*
 * Turns the text posted by a booking page into one navigation step or a report. The text is
 * parsed, then its type decides: a booking with a reference opens the confirmation above this
 * screen, a failed search pops it, and `dataLayer` messages are ignored. Anything else goes to
 * `reportUnhandled`.
 */
import { BookingConfirmationScreen } from '@/core/navigation/names';
import { pop, push } from '@/core/navigation/navigator';
import { logError, SENTRY_WEB_CONTEXT, userEnabledLogError } from '@/core/services/logError';
import { describeMessage, readPageMessage } from '@/data/webMessages/readPageMessage';
import type { PostMessage } from '@/data/webMessages/readPageMessage';
import { POST_MESSAGE_TYPES } from '@/data/webMessages/types';

interface BoughtBooking {
  pnr: string;
  lastName: string;
  email?: string;
}

const readText = (value: unknown): string => (typeof value === 'string' ? value : '');

function readBooking(data: unknown): BoughtBooking | undefined {
  if (typeof data !== 'object' || data === null) return undefined;
  const { pnr, surname, email } = data as Record<string, unknown>;
  // Only the reference is required. A missing or non-text surname or email becomes an empty
  // string.
  if (!readText(pnr)) return undefined;
  return { pnr: readText(pnr), lastName: readText(surname), email: readText(email) };
}

/**
 * Callers pass just the type, which keeps the traveller's name and email out of the logs.
 */
function reportUnhandled(message: PostMessage): void {
  const report = `unhandled post message on BPA screen: ${describeMessage(message)}`;
  logError('BPAScreen', report, SENTRY_WEB_CONTEXT);
  userEnabledLogError(report);
}

/** Handles a message of the booking pages. */
export function followBookingMessage(text: string, componentId: string): void {
  // Empty text counts as a message without a type, not as a parsing failure. Both end in the
  // default case, but only the failure is logged as unparseable too.
  const message = text ? readPageMessage(text) : {};
  if (!message) userEnabledLogError('Cannot parse BPA postMessage: the text is no message');
  const { type, data } = message ?? {};

  switch (type) {
    case POST_MESSAGE_TYPES.bpaBookingConfirmation:
    case POST_MESSAGE_TYPES.idealPaymentPending: {
      const booking = readBooking(data);
      if (booking) void push(componentId, { name: BookingConfirmationScreen, passProps: booking });
      else reportUnhandled({ type });
      return;
    }
    case POST_MESSAGE_TYPES.trainSearchError:
      void pop(componentId);
      return;
    case POST_MESSAGE_TYPES.dataLayer:
      return;
    default:
      reportUnhandled({ type });
  }
}
