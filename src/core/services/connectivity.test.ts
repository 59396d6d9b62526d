/*
 * Tests the connection check against a played network and reads the result from the real store.
 * The cases cover what counts as connected, when a failed check is repeated, and which of two
 * overlapping checks wins. Each test sets the network's behaviour before it starts a check.
 */
import { waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';

import { dispatch, getState } from '@/core/store/access';
import { updateConnectionStatus } from '@/core/store/slices/connection/slice';
import { createStore } from '@/core/store/store';
import { jsonAnswer, playNetwork } from '@/platform/recorder/testNetwork';

import { connectionStateListener, probeConnection } from './connectivity';
import { OfflineDialog } from './OfflineDialog';

beforeEach(() => {
  // Only the store is new for each test. The probe counter and the Apollo client live in the
  // connectivity module and carry over.
  createStore();
  jest.spyOn(console, 'debug').mockReturnValue();
});

const answer = () => jsonAnswer({ data: { __typename: 'Query' } });
const noNetwork = () => Promise.reject<Response>(new TypeError('Network request failed'));

// A GraphQL error still proves that the gateway answered, so it counts as connected; a 503 or an
// HTML page doesn't. In the second row the first request fails at once, within the 2000 ms limit,
// so a second one is sent and succeeds.
test.each([
  ['answers', answer, true],
  [
    'fails only once, as after a pause',
    jest.fn(async () => answer()).mockImplementationOnce(noNetwork),
    true,
  ],
  ['answers with errors', () => jsonAnswer({ errors: [{ message: 'Busy' }] }), true],
  ['fails', () => jsonAnswer({}, 503), false],
  ["can't be reached", noNetwork, false],
  ['is hidden by a sign-in page', () => new Response('<html>', { status: 200 }), false],
])('when the gateway %s, connected is %s', async (_, respond, expected) => {
  playNetwork(respond);
  await probeConnection(dispatch);
  expect(getState().connectionState.isConnected).toBe(expected);
});

test('a network that never answers is known as soon as the first check gives up', async () => {
  // Starts as connected, so that false can only come from the check.
  dispatch(updateConnectionStatus(true));
  // The fake clock moves Date.now too, so the check sees a slow failure and sends no second
  // request, which would delay the result.
  jest.useFakeTimers();
  playNetwork(() => new Promise(() => {}));
  void probeConnection(dispatch);
  await jest.advanceTimersByTimeAsync(8000);
  expect(getState().connectionState.isConnected).toBe(false);
  jest.useRealTimers();
});

test('one failed check isn’t the last: the traveller’s return and the message repeat it', async () => {
  // The spy must be in place before the listener registers, or there would be no recorded handler
  // to call below.
  const listen = jest.spyOn(AppState, 'addEventListener');
  connectionStateListener(dispatch);
  const fails = async () => {
    playNetwork(noNetwork);
    await probeConnection(dispatch);
    expect(getState().connectionState.isConnected).toBe(false);
    // The network works again from here, but the store stays false until something starts a new
    // check.
    playNetwork(answer);
  };
  // Neither the listener nor OfflineDialog hands back the promise of its check, so the result has
  // to be polled.
  const works = () => waitFor(() => expect(getState().connectionState.isConnected).toBe(true));

  await fails();
  listen.mock.calls.forEach(([, tell]) => tell('active'));
  await works();

  await fails();
  OfflineDialog('logoutUser');
  await works();
});

test('an old check never overrides a newer one', async () => {
  const answers: ((response: Response) => void)[] = [];
  playNetwork(() => new Promise(resolve => answers.push(resolve)));
  const old = probeConnection(dispatch);
  const newest = probeConnection(dispatch);
  // Both requests must be pending first, since the answers are given in reverse order by index.
  await waitFor(() => expect(answers).toHaveLength(2));

  answers[1]?.(answer());
  await newest;
  // On its own this 503 would set the status to false. The old check's number is no longer the
  // newest, so it neither retries nor dispatches.
  answers[0]?.(jsonAnswer({}, 503));
  await old;
  expect(getState().connectionState.isConnected).toBe(true);
});
