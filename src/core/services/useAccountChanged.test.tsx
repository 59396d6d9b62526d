/*
 * Runs the hook over a real store, dispatches customer updates and gathers what the callback hears
 * in one array, whose whole order is compared at the end.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';

import { createStore } from '@/core/store/store';
import { updateUser } from '@/data/customer/actions';
import type { Customer } from '@/data/customer/state';
import { playNetwork } from '@/platform/recorder/testNetwork';

import { useAccountChanged } from './useAccountChanged';

test('a screen is told of each sign-in and sign-out, but not of the initial state', () => {
  playNetwork();
  const store = createStore();
  const wrapper = ({ children }: PropsWithChildren) => (
    <Provider store={store}>{children}</Provider>
  );
  const heard: boolean[] = [];
  const { rerender } = renderHook(() => useAccountChanged(isSignedIn => heard.push(isSignedIn)), {
    wrapper,
  });
  const signIn = (customerId: string) =>
    store.dispatch(updateUser({ data: { customerId } as Customer }));

  // The callback is written inline, so this render gives the effect a new function and runs it
  // again; the unchanged customerId must keep it silent.
  rerender({});
  expect(heard).toEqual([]);

  act(() => void signIn('1'));
  // The same customer again leaves customerId as it was, so four updates make only three calls.
  act(() => void signIn('1'));
  act(() => void signIn('2'));
  act(() => void store.dispatch(updateUser({ data: null })));
  expect(heard).toEqual([true, true, false]);
});
