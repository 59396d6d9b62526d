/*
 * Gives the booking screen a handler for the texts its page posts. The handler parses the text and
 * chooses by type: confirm a booking, return to the search form with an error message, ignore, or
 * report. The last confirmed reference is shared between calls through a ref, so that a purchase
 * reported twice opens one confirmation.
 */
import { useRef } from 'react';

import { useFeedbackState } from '@/components/shared/FeedbackMessage';
import { BookingConfirmationScreen } from '@/core/navigation/names';
import { pop, push } from '@/core/navigation/navigator';
import { logError, SENTRY_WEB_CONTEXT, userEnabledLogError } from '@/core/services/logError';
import { describeMessage, readPageMessage } from '@/data/webMessages/readPageMessage';
import type { PostMessage } from '@/data/webMessages/readPageMessage';
import { POST_MESSAGE_TYPES } from '@/data/webMessages/types';
import type { PostMessageType } from '@/data/webMessages/types';
import { i18n } from '@/localisation';

const readText = (value: unknown): string => (typeof value === 'string' ? value : '');

function readBooking(data: unknown) {
  if (typeof data !== 'object' || data === null) return undefined;
  const { pnr, surname, email } = data as Record<string, unknown>;
  // Without a reference there is no booking to show, so the caller reports the message. Surname
  // and email may be missing and then become empty strings.
  if (!readText(pnr)) return undefined;
  return { pnr: readText(pnr), lastName: readText(surname), email: readText(email) };
}

/**
 * Callers leave `data` out of the message they pass, since it can hold a name and an email
 * address.
 */
function reportUnhandled(message: PostMessage): void {
  const label = 'unhandled post message on BPA screen';
  const description = describeMessage(message);
  logError(label, description, SENTRY_WEB_CONTEXT);
  userEnabledLogError(`${label}: ${JSON.stringify(description)}`);
}

/** Handles the messages of the booking pages. */
export function useBookingMessages(componentId: string): (text: string) => void {
  const { setFeedbackState } = useFeedbackState();
  // A ref outlives renders and causes none. It holds one reference, so after A and then B, another
  // message for A would open the confirmation again.
  const confirmedPnr = useRef('');

  const confirm = (type: PostMessageType, data: unknown) => {
    const booking = readBooking(data);
    if (!booking) return reportUnhandled({ type });
    // Some purchases are reported twice, and by then she may be choosing her seats.
    if (booking.pnr === confirmedPnr.current) return;
    // Set before the push, so a second message that comes during the transition is already seen as
    // a repeat.
    confirmedPnr.current = booking.pnr;
    const isPaymentPending = type === POST_MESSAGE_TYPES.idealPaymentPending;
    void push(componentId, {
      name: BookingConfirmationScreen,
      passProps: { ...booking, isPaymentPending },
    });
  };

  const returnToForm = async () => {
    await pop(componentId);
    // Only now, or the toast would go with this screen.
    setFeedbackState({ message: i18n.t('common.error.text'), isError: true });
  };

  return text => {
    // Empty text becomes a message without a type and is reported as unhandled. Text that can't be
    // parsed is logged here first and then takes the same path.
    const message = text ? readPageMessage(text) : {};
    if (!message) userEnabledLogError('Cannot parse BPA postMessage: the text is no message');
    const { type, data } = message ?? {};

    switch (type) {
      case POST_MESSAGE_TYPES.bpaBookingConfirmation:
      case POST_MESSAGE_TYPES.idealPaymentPending:
        confirm(type, data);
        return;
      case POST_MESSAGE_TYPES.trainSearchError:
        void returnToForm();
        return;
      case POST_MESSAGE_TYPES.dataLayer:
        return;
      default:
        reportUnhandled({ type });
    }
  };
}
