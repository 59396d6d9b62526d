/*
 * Checks the handler returned by `useBookingMessages`, with navigation and logging mocked. The
 * hook is rendered anew before each test, so a booking confirmed in one test isn't remembered in
 * the next.
 */
import { renderHook } from '@testing-library/react-native';

import { BookingConfirmationScreen } from '@/core/navigation/names';
import * as navigator from '@/core/navigation/navigator';
import { logError } from '@/core/services/logError';

import { useBookingMessages } from './useBookingMessages';

jest.mock('@/core/services/logError');
jest.mock('@/core/navigation/navigator');

const booking = { pnr: 'QWERTY', surname: 'Whitcombe', email: 'nora@example.com' };

let follow: (text: string) => void;
const post = (message: unknown) => follow(JSON.stringify(message));

beforeEach(() => {
  jest.clearAllMocks();
  // The handler is taken from the first render and kept. It still recognises a repeated booking,
  // because the reference is remembered in a ref.
  follow = renderHook(() => useBookingMessages('shop')).result.current;
});

// The first message decides `isPaymentPending`. After `IDEAL_PENDING` the flag is true, and the
// later confirmation of `QWERTY` adds no second push.
test.each([
  ['BOOKING_CONFIRMATION', false],
  ['IDEAL_PENDING', true],
])('%s opens the confirmation once', (type, isPaymentPending) => {
  post({ type, data: booking });
  post({ type: 'BOOKING_CONFIRMATION', data: booking });
  const passProps = { pnr: 'QWERTY', lastName: 'Whitcombe', email: 'nora@example.com' };
  expect(jest.mocked(navigator.push).mock.calls).toEqual([
    ['shop', { name: BookingConfirmationScreen, passProps: { ...passProps, isPaymentPending } }],
  ]);
});

test.each([
  { type: 'BOOKING_CONFIRMATION' },
  { type: 'IDEAL_PENDING', data: { ...booking, pnr: undefined } },
  { type: 'SOMETHING_NEW', data: booking },
])('%j is reported without personal data, and the page stays open', message => {
  post(message);
  expect(navigator.push).not.toHaveBeenCalled();
  expect(navigator.pop).not.toHaveBeenCalled();
  // The label stays the same for every type, and the type itself is in the separate description.
  expect(jest.mocked(logError).mock.calls).toEqual([
    ['unhandled post message on BPA screen', expect.stringContaining(message.type), 'webview'],
  ]);
  expect(JSON.stringify(jest.mocked(logError).mock.calls)).not.toMatch(/Whitcombe|nora@/);
});
