/*
 * Checks the button by its role, name and styles, and by the calls of its press handler.
 * `renderButton` supplies the required props and returns the handler with functions to update and
 * unmount the button. The device is an iPhone by default; the Android group switches the platform
 * for each test and uses fake timers, because presses act late there.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import * as device from '@/config/device';

import { LegacyButton } from './LegacyButton';
import type { LegacyButtonProps } from './LegacyButton';

// Jest hoists this above the imports, so the button loads with the mock in place. The flags are
// plain values, which `replaceProperty` can change later; it refuses getters.
jest.mock('@/config/device', () => ({
  __esModule: true,
  isIOS: true,
  isAndroid: false,
}));

/**
 * `as const` keeps the position typed as 'left'; a plain string wouldn't fit the icon prop.
 */
const icon = { src: 1, position: 'left' } as const;

/**
 * The first props still hold after an update, unless the update overrides them.
 */
function renderButton(props: Partial<LegacyButtonProps> = {}) {
  const press = jest.fn();
  const button = (change: Partial<LegacyButtonProps> = {}) => (
    <LegacyButton
      accessibilityLabel="Join the club"
      buttonTextTestId="label"
      buttonIconTestId="icon"
      onPress={press}
      {...props}
      {...change}
    >
      Join now, Strauß
    </LegacyButton>
  );
  const { rerender, unmount } = render(button());
  return { press, unmount, update: (change: typeof props) => rerender(button(change)) };
}

const getButton = () => screen.getByRole('button');
const getLabel = () => screen.getByTestId('label');

test('is a wide yellow button with its label in capitals', () => {
  renderButton();

  // 750 is the window width in React Native's Jest setup. The large size takes 30 off it, which
  // leaves 720.
  expect(screen.getByRole('button', { name: 'Join the club' })).toHaveStyle({
    backgroundColor: '#fcdf00',
    borderRadius: 4,
    width: 750 - 30,
  });
  // `toUpperCase` turns ß into SS, so the label becomes one letter longer.
  expect(getLabel()).toHaveTextContent('JOIN NOW, STRAUSS');
  expect(getLabel()).toHaveStyle({ color: '#55565a', fontFamily: 'Pembroke-Medium' });
});

// An own size of 0 is falsy and adds no layer, so the 18 of the large size remains. A disabled
// button leaves the own size out as well. The loading look is added last in either case, so a busy
// label is invisible even when disabled.
test.each<[string, Partial<LegacyButtonProps>, object]>([
  ['an own font size', { overrideFontSize: 22 }, { fontSize: 22 }],
  ['no own font size', { overrideFontSize: 0 }, { fontSize: 18 }],
  [
    'an own font size while disabled',
    { overrideFontSize: 22, disabled: true },
    { fontSize: 18, color: '#b7b7b7' },
  ],
  ['an icon at the edge', { icon }, { paddingHorizontal: 30 }],
  ['an icon at the edge of a medium button', { icon, size: 'medium' }, { paddingHorizontal: 30 }],
  ['a busy button', { isLoading: true }, { opacity: 0 }],
  ['a busy and disabled button', { isLoading: true, disabled: true }, { opacity: 0 }],
])('the label with %s', (_, props, style) => {
  renderButton(props);
  expect(getLabel()).toHaveStyle(style);
});

// Neither icon counts as being at the edge: a small button's never does, and a medium button's
// doesn't with `centerTextToBounding`.
test.each<[string, Partial<LegacyButtonProps>]>([
  ['of a small button', { icon, size: 'small' }],
  ['that is kept in the row', { icon: { ...icon, centerTextToBounding: true }, size: 'medium' }],
])('a label beside an icon %s has no padding', (_, props) => {
  renderButton(props);
  expect(getLabel()).not.toHaveStyle({ paddingHorizontal: 30 });
});

test('a busy button shows only its spinner, and still takes presses', () => {
  const { press } = renderButton({ isLoading: true, icon, type: 'whiteGhost' });

  fireEvent.press(screen.getByRole('button', { name: 'Loading' }));

  // The spinner takes the text colour of the type, which is white here.
  expect(screen.getByTestId('spinner')).toHaveProp('color', '#FFFFFF');
  expect(screen.queryByTestId('icon')).toBeNull();
  expect(press).toHaveBeenCalledTimes(1);
});

test('a disabled button is grey whatever its type, and ignores presses', () => {
  const { press } = renderButton({ disabled: true, type: 'secondaryDark', fillVertically: true });

  fireEvent.press(getButton());

  expect(getButton()).toBeDisabled();
  expect(getButton()).toHaveStyle({ backgroundColor: '#e6e6e7' });
  // The fill look is among the layers of an enabled button only.
  expect(getButton()).not.toHaveStyle({ flex: 1 });
  expect(press).not.toHaveBeenCalled();
});

test('on an iPhone each press acts at once, without an argument', () => {
  const { press } = renderButton();
  // Each press carries an event, yet the calls must have empty argument lists.
  for (let presses = 0; presses < 3; presses++) fireEvent.press(getButton(), { nativeEvent: {} });
  expect(press.mock.calls).toEqual([[], [], []]);
});

describe('on an Android phone', () => {
  beforeEach(() => {
    jest.useFakeTimers();
    jest.replaceProperty(device, 'isAndroid', true);
  });
  afterEach(() => {
    jest.useRealTimers();
    // Also undoes `replaceProperty`, so the next test starts with the mock's own platform flag.
    jest.restoreAllMocks();
  });

  test('a quick series of presses acts once, 300 ms after the last one, with the handler of that moment', () => {
    const { press, update } = renderButton();
    // The presses fall at 100, 200 and 300 ms. Each restarts the wait of 300 ms, so the handler is
    // due at 600 ms.
    for (let presses = 0; presses < 3; presses++) {
      jest.advanceTimersByTime(100);
      fireEvent.press(getButton());
    }
    const later = jest.fn();
    update({ onPress: later });

    // This reaches 599 ms, one short of the due time.
    jest.advanceTimersByTime(299);
    expect(later).not.toHaveBeenCalled();
    jest.advanceTimersByTime(1);
    expect(later).toHaveBeenCalledTimes(1);
    expect(press).not.toHaveBeenCalled();
  });

  test('a pending press is dropped when its button is unmounted', () => {
    const { press, unmount } = renderButton();
    fireEvent.press(getButton());
    unmount();
    // Long enough for the press to act if unmounting hadn't dropped it.
    jest.advanceTimersByTime(300);
    expect(press).not.toHaveBeenCalled();
  });
});
