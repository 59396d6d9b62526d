import { act, renderHook } from '@testing-library/react-native';
import { AppState } from 'react-native';

import { useDates } from './useDates';

afterEach(() => jest.useRealTimers());

test('an app that was left on the form overnight searches from today', () => {
  jest.useFakeTimers({ now: new Date(2026, 5, 10, 22) });
  const listen = jest.spyOn(AppState, 'addEventListener');
  const { result } = renderHook(useDates);
  expect(result.current[0]).toEqual({ startDate: '2026-06-10' });

  jest.setSystemTime(new Date(2026, 5, 11, 7));
  const changeTo = (state: 'background' | 'active') =>
    act(() => listen.mock.calls.forEach(([, tell]) => tell(state)));
  changeTo('background');
  changeTo('active');
  expect(result.current[0]).toEqual({ startDate: '2026-06-11' });
});
