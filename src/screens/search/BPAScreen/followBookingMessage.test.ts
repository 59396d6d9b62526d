/*
 * Checks `followBookingMessage` against mocked navigation and logging. Messages are posted as JSON
 * text, the form in which the function takes them, with `shop` as the screen's component id.
 */
import { BookingConfirmationScreen } from '@/core/navigation/names';
import * as navigator from '@/core/navigation/navigator';
import { logError } from '@/core/services/logError';

import { followBookingMessage } from './followBookingMessage';

jest.mock('@/core/services/logError');
jest.mock('@/core/navigation/navigator');

const booking = { pnr: 'QWERTY', surname: 'Whitcombe', email: 'nora@example.com' };
const post = (message: unknown) => followBookingMessage(JSON.stringify(message), 'shop');

beforeEach(() => jest.clearAllMocks());

// Both types lead to the same screen, and the page's `surname` arrives there as `lastName`.
test.each(['BOOKING_CONFIRMATION', 'IDEAL_PENDING'])('%s opens the confirmation', type => {
  post({ type, data: booking });
  expect(navigator.push).toHaveBeenCalledWith('shop', {
    name: BookingConfirmationScreen,
    passProps: { pnr: 'QWERTY', lastName: 'Whitcombe', email: 'nora@example.com' },
  });
});

// The cases are missing data, data without a booking reference (`JSON.stringify` drops the
// undefined `pnr`) and an unknown type.
test.each([
  { type: 'BOOKING_CONFIRMATION' },
  { type: 'IDEAL_PENDING', data: { ...booking, pnr: undefined } },
  { type: 'SOMETHING_NEW', data: booking },
])('%j is reported without personal data, and the page stays open', message => {
  post(message);
  expect(navigator.push).not.toHaveBeenCalled();
  expect(navigator.pop).not.toHaveBeenCalled();
  expect(logError).toHaveBeenCalledTimes(1);
  // The third case carries a full booking, so this would catch a report that included `data`.
  expect(JSON.stringify(jest.mocked(logError).mock.calls)).not.toMatch(/Whitcombe|nora@/);
});

test('a failed search returns to the form', () => {
  post({ type: 'TRAIN_SEARCH_ERROR' });
  expect(navigator.pop).toHaveBeenCalledWith('shop');
});
