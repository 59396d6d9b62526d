/*
 * Checks when the sheet can be seen and how often it calls `onClose`. Some tests use a parent that
 * holds `isVisible` and reacts to the sheet, others set the value themselves by rendering again.
 * Timers are fake, so `settle` has to move the time on before the result of opening or closing can
 * be checked.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { PlainText } from '@/components/shared/CorvantaText/PlainText';
import { emit } from '@/core/navigation/events';
import type { ScreenShown } from '@/core/navigation/events';
import { SavedCardsScreen } from '@/core/navigation/names';
import { bindOpener } from '@/core/navigation/navigator';
import { NavigationContext } from '@/core/navigation/useNavigation';

import { CorvantaActionSheet } from './CorvantaActionSheet';
import type { CorvantaActionSheetProps } from './CorvantaActionSheet';

/**
 * Given from the start, since the provider draws no children until it knows the insets, and
 * nothing measures them in a test.
 */
const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

/** A parent that closes the sheet when asked to, and can also close it by itself. */
function Owner({ onClose, ...sheet }: CorvantaActionSheetProps) {
  const [isVisible, setIsVisible] = useState(false);
  return (
    <SafeAreaProvider initialMetrics={metrics}>
      <PlainText onPress={() => setIsVisible(true)}>Open</PlainText>
      <CorvantaActionSheet
        {...sheet}
        testIDs={{ backdrop: 'beside' }}
        isVisible={isVisible}
        onClose={() => {
          onClose?.();
          setIsVisible(false);
        }}
      >
        <PlainText onPress={() => setIsVisible(false)}>Done</PlainText>
      </CorvantaActionSheet>
    </SafeAreaProvider>
  );
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * One second of fake time. It passes inside `act`, so that React applies the state changes that
 * the timers cause.
 */
const settle = () => act(() => jest.advanceTimersByTime(1000));

test.each([
  ['the cross', () => fireEvent.press(screen.getByRole('button', { name: 'Close' }))],
  [
    'a tap beside it',
    () => fireEvent.press(screen.getByTestId('beside', { includeHiddenElements: true })),
  ],
  ['its owner', () => fireEvent.press(screen.getByText('Done'))],
])('closed by %s, it reports that once, each time', (_, close) => {
  const onClose = jest.fn();
  render(<Owner title="Hotel" showCloseButton onClose={onClose} />);
  // The sheet is still closed here: mounting it that way must not count as a closing.
  settle();
  expect(onClose).not.toHaveBeenCalled();

  // Both rounds use the same mounted sheet. The total must be 1 after the first and 2 after the
  // second, so a lost report shows as well as a doubled one.
  for (const times of [1, 2]) {
    fireEvent.press(screen.getByText('Open'));
    settle();
    close();
    settle();

    expect(screen.queryByText('Done')).toBeNull();
    expect(onClose).toHaveBeenCalledTimes(times);
  }
});

test('a second tap on the close button while the sheet is closing reports nothing', () => {
  const onClose = jest.fn();
  render(<Owner showCloseButton onClose={onClose} />);
  fireEvent.press(screen.getByText('Open'));
  settle();

  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  // The first tap has already made the parent set `isVisible` to false, so `askToClose` returns
  // early. The end of the closing is not reported either, because the first tap did that.
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  settle();

  expect(screen.queryByText('Done')).toBeNull();
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('the close button leaves the sheet open until the parent closes it', () => {
  const onClose = jest.fn();
  const sheet = (isVisible: boolean) => (
    <SafeAreaProvider initialMetrics={metrics}>
      <CorvantaActionSheet showCloseButton isVisible={isVisible} onClose={onClose}>
        <PlainText>Really?</PlainText>
      </CorvantaActionSheet>
    </SafeAreaProvider>
  );
  render(sheet(true));

  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  settle();
  expect(screen.getByText('Really?')).toBeTruthy();

  screen.rerender(sheet(false));
  settle();
  expect(screen.queryByText('Really?')).toBeNull();
  // The tap was the report for this closing. The parent's later change closes the sheet without a
  // second one.
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('while another screen covers its own, a sheet waits unseen', () => {
  const screenShown: ScreenShown = {
    componentId: 'cards',
    componentName: SavedCardsScreen,
    passProps: {},
  };
  const onClose = jest.fn();
  // The context value ties the sheet to the screen whose events are emitted below.
  const sheet = (isVisible: boolean) => (
    <NavigationContext value={screenShown.componentId}>
      <SafeAreaProvider initialMetrics={metrics}>
        <CorvantaActionSheet isVisible={isVisible} onClose={onClose}>
          <PlainText>Delete this card?</PlainText>
        </CorvantaActionSheet>
      </SafeAreaProvider>
    </NavigationContext>
  );
  const cover = () => {
    act(() => emit('didDisappear', screenShown));
    settle();
    expect(screen.queryByText('Delete this card?')).toBeNull();
  };
  const comeBack = () => {
    act(() => emit('didAppear', screenShown));
    settle();
    expect(screen.getByText('Delete this card?')).toBeTruthy();
  };
  // The other screen was opened before the sheet was needed for the first time.
  const unbind = bindOpener({ getVisibleId: () => 'tickets', move: async () => {} });
  // Mounted while 'tickets' is the visible screen and not 'cards', so the sheet counts as covered
  // from the start, without any event.
  render(sheet(true));
  settle();
  expect(screen.queryByText('Delete this card?')).toBeNull();
  comeBack();
  unbind();

  cover();
  comeBack();
  // Hiding under another screen isn't a closing: `handleClosed` returns early while the sheet
  // waits.
  expect(onClose).not.toHaveBeenCalled();

  cover();
  // The sheet is already hidden when its parent closes it. The hook still calls `hide`, since that
  // is what gets the closing reported.
  screen.rerender(sheet(false));
  settle();
  expect(onClose).toHaveBeenCalledTimes(1);
});
