/*
 * Checks that a pressed tile either runs its action or shows an alert, and that a picture's size
 * gives a usable aspect ratio. Alerts and pictures are mocked, while each press is tried with a
 * newly created store whose connection status is set by the ordinary action.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import picture from '@/assets/iconPin.png';
import { getImageAspectRatio } from '@/components/shared/getImageAspectRatio';
import { bindStore } from '@/core/store/access';
import { updateConnectionStatus } from '@/core/store/slices/connection/slice';
import { createStore } from '@/core/store/store';
import { showAlert } from '@/platform/alerts';
import { getPictureSize } from '@/platform/pictures';

import { Widget, Widgets } from './Widget';

// Jest's Babel transform moves these calls above the imports, so the tile already gets the mocks.
jest.mock('@/platform/alerts');
jest.mock('@/platform/pictures');

beforeEach(() => {
  // This empties the call counts but keeps return values, so the picture's size is set again for
  // each test.
  jest.clearAllMocks();
  jest.mocked(getPictureSize).mockReturnValue({ width: 300, height: 200 });
});

test.each([
  [{ isConnected: true, availableOffline: false }, true],
  [{ isConnected: false, availableOffline: true }, true],
  [{ isConnected: false, availableOffline: false }, false],
])('a press with %j runs its action: %s', ({ isConnected, availableOffline }, runs) => {
  const onPress = jest.fn();
  const store = createStore();
  // The Provider serves the hooks, and this serves code that reaches the store without them.
  bindStore(store);
  store.dispatch(updateConnectionStatus(isConnected));
  render(
    <Provider store={store}>
      <Widgets>
        <Widget
          title="Lowest fares"
          cta="Find one"
          asset={picture}
          variant="pink"
          availableOffline={availableOffline}
          onPress={onPress}
          testID="lff"
        />
      </Widgets>
    </Provider>,
  );
  fireEvent.press(screen.getByTestId('widget-lff'));
  expect(onPress).toHaveBeenCalledTimes(runs ? 1 : 0);
  expect(showAlert).toHaveBeenCalledTimes(runs ? 0 : 1);
});

// 300 / 200 gives 1.5, while a width of 0 or a missing size falls back to 1.
test.each([
  [{ width: 300, height: 200 }, 1.5],
  [{ width: 0, height: 200 }, 1],
  [{}, 1],
])('a picture of %j has the aspect ratio %p', (size, ratio) => {
  jest.mocked(getPictureSize).mockReturnValue(size);
  expect(getImageAspectRatio(picture)).toBe(ratio);
});
