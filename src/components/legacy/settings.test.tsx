/*
 * Checks the controls of the settings screens and the view that watches whether it is in the
 * window. The switch and the rows are tested by what they show and report. The watched view runs
 * on fake timers and a fake measurement, so a test moves it by changing `place` and then lets time
 * pass with `look`.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';

import { CorvantaSwitch } from './CorvantaSwitch';
import { InViewport } from './InViewport';
import { SettingsRow } from './SettingsRow';
import { ToggleRow } from './ToggleRow';

// A window of 400 by 800 gives the positions below a fixed frame to be judged against.
jest.mock('@/components/shared/device', () => ({
  deviceHeight: 800,
  deviceWidth: 400,
  isSmallDevice: () => false,
}));

test('a switch that starts on reports each change, and keeps its own state', () => {
  const change = jest.fn();
  // Makes a new element for each render, because React may skip one that is identical to the last.
  // `isOn` stays true, so the OFF after the second render can only come from the switch's own
  // state.
  const draw = () => (
    <CorvantaSwitch isOn accessibilityLabel="Alerts" onSwitchChange={change}>
      Alerts
    </CorvantaSwitch>
  );
  const { rerender } = render(draw());
  expect(screen.getByText('ON')).toBeOnTheScreen();
  expect(screen.getByTestId('switchKnob')).toHaveStyle({ left: 49 });
  expect(screen.getByTestId('switchTrack')).toHaveStyle({
    backgroundColor: 'rgba(119, 202, 100, 1)',
  });

  fireEvent.press(screen.getByLabelText('Alerts'));
  rerender(draw());

  expect(change.mock.calls).toEqual([[false]]);
  expect(screen.getByText('OFF')).toBeOnTheScreen();
});

test('a disabled row is grey in both its texts', () => {
  render(<ToggleRow title="Offers" subtitle="By email" disabled />);
  for (const text of ['Offers', 'By email'])
    expect(screen.getByText(text)).toHaveStyle({ color: '#b7b7b7' });
});

test.each([
  ['login', 'spinner'],
  ['language', 'setting-language'],
  [undefined, 'setting-null'],
])('during a sign-in the row %p shows as %s', (id, testID) => {
  render(<SettingsRow id={id} title="Row" authenticating onPress={() => {}} />);
  expect(screen.getByTestId(testID)).toBeOnTheScreen();
});

describe('a watched view', () => {
  let place: [left: number, top: number, width: number, height: number];
  beforeEach(() => {
    jest.useFakeTimers();
    place = [0, 100, 400, 50];
    // Answers at once and reads `place` on each call, so assigning a new place affects the next
    // measurement.
    jest.spyOn(View.prototype, 'measureInWindow').mockImplementation(tell => tell(...place));
  });
  afterEach(() => jest.useRealTimers());

  const look = (times = 1) => {
    // Each step of 100 ms has its own `act`, so that React applies the updates of one step before
    // the next begins.
    for (let time = 0; time < times; time++) act(() => jest.advanceTimersByTime(100));
  };

  test('reports when it appears and disappears, by its last measurement', () => {
    const change = jest.fn();
    const draw = (active: boolean) => (
      <InViewport testID="view" active={active} onChange={change} />
    );
    const { rerender } = render(draw(true));
    fireEvent(screen.getByTestId('view'), 'layout');
    look(5);
    expect(change.mock.calls).toEqual([[false], [true]]);

    // One point further right, the view ends at 1 + 400 = 401, just outside the window's 400, and
    // no longer counts as visible.
    place = [1, 100, 400, 50];
    look(5);
    expect(change).toHaveBeenLastCalledWith(false);

    // While inactive it reports nothing, so the count stays at three. Once active again, a single
    // step brings a fourth report, although the place hasn't changed.
    rerender(draw(false));
    look(5);
    expect(change).toHaveBeenCalledTimes(3);
    rerender(draw(true));
    look();
    expect(change).toHaveBeenCalledTimes(4);
  });

  test('that is switched off never measures', () => {
    const change = jest.fn();
    render(<InViewport testID="view" active={false} onChange={change} />);
    fireEvent(screen.getByTestId('view'), 'layout');
    look(5);
    expect(change).not.toHaveBeenCalled();
  });
});
