/*
 * Checks which event is sent and what the callback gets for each button of the rating alert. The
 * alert is mocked, so the test takes the buttons from the mock's last call and presses them
 * itself.
 */
import { sendDataLayer } from '@/analytics';
import { showAlert } from '@/platform/alerts';
import { links } from '@/platform/links';

import { RateOurAppModal } from './RateOurAppModal';

// Only the sending is replaced. The event names stay real, so the test compares the actual
// strings.
jest.mock('@/analytics', () => ({
  ...jest.requireActual('@/analytics/events'),
  sendDataLayer: jest.fn(),
}));
jest.mock('@/platform/alerts');
jest.mock('@/platform/links', () => ({ links: { canOpen: jest.fn(), open: jest.fn() } }));

/**
 * The callback for "yes" comes after several promises. Waiting for a timer lets them all settle
 * before the calls are read.
 */
async function answer(text: string) {
  const callback = jest.fn();
  RateOurAppModal(callback, 'Home');
  const buttons = jest.mocked(showAlert).mock.lastCall?.[2];
  buttons?.find(button => button.text === text)?.onPress?.();
  await new Promise(resolve => setTimeout(resolve));
  return callback.mock.calls;
}

// An empty list means that the callback is never called: the store can't be opened, or asking
// about it fails.
test.each<[string, string, boolean | Error, unknown[][]]>([
  ['No thanks', 'rate_our_app_not_now', true, [[false]]],
  ['OK', 'rate_our_app_ok', true, [[true]]],
  ['OK', 'rate_our_app_ok', false, []],
  ['OK', 'rate_our_app_ok', new Error('no store'), []],
])(
  '"%s" sends %s, and if the store opens (%p), the callback gets %j',
  async (text, event, store, calls) => {
    jest
      .mocked(links.canOpen)
      .mockImplementation(() =>
        store instanceof Error ? Promise.reject(store) : Promise.resolve(store),
      );
    expect(await answer(text)).toEqual(calls);
    expect(sendDataLayer).toHaveBeenLastCalledWith({ event, screen: 'Home' });
  },
);
