import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { aPhone } from '../../../tests/aPhone';
import { ForceUpgradeScreen, MoreScreen, NavBar, REGISTERED_SCREENS } from './names';
import type { ScreenName } from './names';
import { mergeOptions, popToRoot, pushOnTop, toUncheckedScreen } from './navigator';
import { getTabs, TAB_MORE } from './tabs';

const phone = aPhone();

/** The first is no screen, and the second lets nobody past. */
const notLeft: ScreenName[] = [NavBar, ForceUpgradeScreen];

/** What else than "Go back" and "Close" leads on, where these would be wrong. */
const waysOut =
  /^(Go back|Close|Skip|OK|Not now|Return to home|View your bookings|Book a journey)$/;

const getTop = () => phone.shown.at(-1)?.componentId;

const openMoreTab = async () => {
  await act(async () => mergeOptions(MoreScreen, { bottomTabs: { currentTabIndex: TAB_MORE } }));
  await act(() => popToRoot(MoreScreen));
};

const openByLink = async (name: ScreenName) => {
  await act(() => pushOnTop(toUncheckedScreen({ name })));
  if (screen.queryByText('Sorry, please close and then open the app again')) {
    throw new Error('can’t be drawn');
  }
};

const leave = async () => {
  const left = getTop();
  // Screens without a subject close by themselves.
  if (left === MoreScreen) return;
  const way = screen.queryAllByLabelText(waysOut)[0] ?? screen.queryAllByRole('tab')[TAB_MORE];
  if (!way) throw new Error('has no way out');
  fireEvent.press(way);
  await waitFor(() => expect(getTop()).not.toBe(left));
};

const { setTimeout: wait } = global;
afterEach(() => void (global.setTimeout = wait));

/** Nothing slides here, so nobody has to wait for the end of it. */
const moveAtOnce = () => {
  const waitUnlessMoving = (run: () => void, time?: number) => wait(run, time === 700 ? 0 : time);
  global.setTimeout = waitUnlessMoving as typeof wait;
};

test('a link can open each screen without properties, and the traveller can leave it', async () => {
  moveAtOnce();
  const faults: string[] = [];
  await phone.show(getTabs());
  for (const name of REGISTERED_SCREENS.filter(screenName => !notLeft.includes(screenName))) {
    await openMoreTab();
    await openByLink(name)
      .then(leave)
      .catch((error: unknown) => faults.push(`${name}: ${String(error).slice(0, 80)}`));
  }
  expect(faults).toEqual([]);
}, 60_000);
