/*
 * Renders the hook against the recorded network and checks what a screen sees over time. The first
 * test uses fake timers to let the set-up outlast the first lookup, then imitates a return to the
 * app. The second changes the flag under an open screen and counts lookups to show that a closed
 * one stops listening.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';

import { createStore } from '@/core/store/store';
import { jsonAnswer, playNetwork } from '@/platform/recorder/testNetwork';

import { getLaunchDarklyFeatureFlagValue, useLaunchDarkly } from '.';

const KEY = 'show-promo-widget';

jest.mock('expo-application', () => ({ nativeApplicationVersion: '10.0.0' }));

test('a screen that gave up on a slow set-up shows its flag once that is done, and after a return', async () => {
  // The spy has to be in place before the first flag call, because the client subscribes to
  // returns when it is created.
  const listen = jest.spyOn(AppState, 'addEventListener');
  createStore();
  const network = playNetwork();
  network.phone.flags['show-force-upgrade-screen'] = true;
  jest.useFakeTimers();
  network.answerAsPhone = async () => {
    await new Promise(resolve => setTimeout(resolve, 5000));
    return jsonAnswer(network.phone);
  };
  const { result } = renderHook(() => useLaunchDarkly('show-force-upgrade-screen'));
  await act(() => jest.advanceTimersByTimeAsync(8000));
  expect(result.current).toEqual({ data: false, loading: false });
  // The set-up finishes after the first lookup gave up at 8000 ms. Once the listener is
  // registered, the hook looks again and finds `true`.
  await act(() => jest.advanceTimersByTimeAsync(3000));
  expect(result.current).toEqual({ data: true, loading: false });

  network.phone.flags['show-force-upgrade-screen'] = false;
  // Plays the return by calling the registered listeners. The context is then identified anew, and
  // the changed flag reaches the hook.
  listen.mock.calls.forEach(([, tell]) => tell('active'));
  await act(() => jest.advanceTimersByTimeAsync(6000));
  expect(result.current).toEqual({ data: false, loading: false });
  jest.useRealTimers();
});

test('a screen follows changes of its flag while it is open', async () => {
  createStore();
  const network = playNetwork();
  const early = renderHook(() => useLaunchDarkly(KEY));
  early.unmount();

  const { result, unmount } = renderHook(() => useLaunchDarkly(KEY));
  expect(result.current).toEqual({ data: false, loading: true });
  await waitFor(() => expect(result.current).toEqual({ data: false, loading: false }));

  network.phone.flags[KEY] = true;
  await act(() => getLaunchDarklyFeatureFlagValue(KEY));
  await waitFor(() => expect(result.current).toEqual({ data: true, loading: false }));

  unmount();
  network.phone.flags[KEY] = false;
  await getLaunchDarklyFeatureFlagValue(KEY);
  const lookups = (await network.recorded('featureFlags')).filter(({ name }) => name === KEY);
  // One lookup each for the two mounted hooks, two direct calls, and one caused by the change to
  // `true`. The change after `unmount` adds no sixth.
  expect(lookups).toHaveLength(5);
});
