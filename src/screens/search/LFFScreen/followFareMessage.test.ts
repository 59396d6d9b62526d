/*
 * Checks which messages of the fares page open the booking screen and which are only reported.
 * Each one is posted as JSON text to the real followFareMessage, while logError and push are
 * mocks.
 */
import { logError } from '@/core/services/logError';

import { followFareMessage } from './followFareMessage';

jest.mock('@/core/services/logError');

const push = jest.fn(async () => 'shop');
const post = (message: unknown) => followFareMessage(JSON.stringify(message), 'uk-en', push);

beforeEach(() => jest.clearAllMocks());

test('a chosen fare starts a search for that day and those passengers', () => {
  const stations = { origin: '7015400', destination: '8727100' };
  const party = { adult: '2', child: '1', infant: '0', youth: '' };
  post({ type: 'LFF_SEARCH', data: { ...stations, ...party, outbound: '2026-07-10' } });
  // The infant count '0' and the blank youth count, which is read as 0, are left out of the query,
  // as is the missing inbound date.
  const query = '&origin=7015400&destination=8727100&adult=2&child=1&outbound=2026-07-10';
  expect(push).toHaveBeenCalledWith({
    name: 'BPAScreen',
    passProps: { vireoUri: expect.stringMatching(new RegExp(`/uk-en/search\\?${query}$`)) },
  });
});

test.each([
  [{ type: 'DATALAYER_TRACKING', data: {} }, undefined],
  [{ type: 'DATALAYER_TRACKING' }, 'Cannot parse BPA postMessage'],
  ['no message', 'Cannot parse BPA postMessage'],
  [{ type: 'OTHER', data: {} }, 'unhandled post message on BPA screen'],
])('%j opens nothing and is reported as %s', (message, label) => {
  post(message);
  expect(push).not.toHaveBeenCalled();
  // Without a report there is no first call, so the optional chain gives undefined, as the first
  // row expects.
  expect(jest.mocked(logError).mock.calls[0]?.[0]).toBe(label);
});
