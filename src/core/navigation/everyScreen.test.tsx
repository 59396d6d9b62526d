/*
 * Runs the app's tabs on a simulated phone and checks two things that concern any open screen. One
 * that throws while it is drawn must leave the rest of the app intact, reach the server as a
 * report and offer a way back. A change of market must translate what is open without mounting it
 * anew.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { aPhone } from '../../../tests/aPhone';
import { setLocale } from '../store/actions/setLocale';
import { FindBookingScreen, MoreScreen, LiveTrainTimesScreen } from './names';
import { mergeOptions, push, registerComponent, showModal } from './navigator';
import type { ScreenOptions } from './navigator';
import { WithScreenProviders } from './registry/WithScreenProviders';
import { getTabs, TAB_MORE } from './tabs';

const phone = aPhone();

async function openMoreTab() {
  await phone.show(getTabs());
  await act(async () => mergeOptions(MoreScreen, { bottomTabs: { currentTabIndex: TAB_MORE } }));
}

describe('a screen that can’t be drawn', () => {
  const Broken = () => {
    throw new TypeError('no legs');
  };
  const seeNotice = () => screen.findByText('Sorry, please close and then open the app again');

  beforeEach(async () => {
    // React logs errors thrown while drawing, which would fill the test's output.
    jest.spyOn(console, 'error').mockReturnValue();
    await openMoreTab();
    registerComponent(LiveTrainTimesScreen, () => WithScreenProviders(phone.store, Broken));
  });
  afterEach(() => jest.restoreAllMocks());

  // Without a top bar there is no back button, so ScreenFrame hands the screen a `goBack` that
  // pops it or, for the first screen of a modal, dismisses the modal.
  const bare: ScreenOptions = { topBar: { visible: false } };

  test.each([
    ['by its bar', () => push(MoreScreen, { name: LiveTrainTimesScreen })],
    [
      'by the notice, without a bar',
      () => push(MoreScreen, { name: LiveTrainTimesScreen, options: bare }),
    ],
    ['by the notice, in a modal', () => showModal({ name: LiveTrainTimesScreen, options: bare })],
  ])('fails alone, is reported, and can be left %s', async (_, open) => {
    await act(open);
    await seeNotice();
    // The tab may be hidden behind the broken screen, and queries skip hidden elements unless told
    // otherwise.
    expect(screen.getByTestId('tab-MoreScreen', { includeHiddenElements: true })).toBeTruthy();
    await waitFor(async () =>
      expect(JSON.stringify(await phone.server.getRecords())).toContain(
        'LiveTrainTimesScreen could not be drawn',
      ),
    );

    // Finds exactly one button or fails, so the bar and the notice must not both offer the way
    // back.
    fireEvent.press(screen.getByRole('button', { name: 'Go back' }));
    await waitFor(() => expect(phone.shown.at(-1)?.componentName).toBe(MoreScreen));
    expect(screen.getByRole('menuitem', { name: 'Help and feedback' })).toBeOnTheScreen();
  });
});

test('another market redraws what is open, with its title and the tabs, and keeps what was typed', async () => {
  await openMoreTab();
  await act(() => push(MoreScreen, { name: FindBookingScreen, id: 'search' }));
  fireEvent.changeText(screen.getByLabelText(/^Booking reference/), 'NWTC42');
  // Options merged while the screen is open have to survive the new title that the market brings.
  await act(async () => mergeOptions('search', { topBar: { subtitle: { text: 'merged' } } }));

  await act(async () => phone.store.dispatch(setLocale('de-de')));

  expect(screen.getByRole('heading', { name: 'Buchung hinzufügen' })).toBeOnTheScreen();
  expect(screen.getByText('merged')).toBeOnTheScreen();
  expect(screen.getByRole('tab', { name: 'Mehr' })).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Suchen' })).toBeOnTheScreen();
  // Typed text is lost if the screen is mounted again, so this shows that it was only redrawn.
  expect(screen.getByDisplayValue('NWTC42')).toBeOnTheScreen();
});
