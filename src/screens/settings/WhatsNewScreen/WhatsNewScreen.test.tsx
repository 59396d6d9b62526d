/*
 * Tests the slides of the screen as a traveller uses them, and the choice of pictures for a
 * market. The setup binds a fresh store, registers the screen, mounts the navigation host and
 * makes the screen its root, in that order. The test then scrolls the pager, presses the top bar
 * button, and reads the outcome from the store, the callback and the recorded analytics.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { NavigationHost } from '@/core/navigation/host';
import * as ScreenNames from '@/core/navigation/names';
import { registerComponent, setRoot } from '@/core/navigation/navigator';
import { WithScreenProviders } from '@/core/navigation/registry/WithScreenProviders';
import { bindStore } from '@/core/store/access';
import { createStore } from '@/core/store/store';
import { playNetwork } from '@/platform/recorder/testNetwork';

import { WhatsNewScreen } from '.';
import { getWhatsNewSlides } from './getWhatsNewSlides';

/**
 * Has to equal the window width that the pager gets in tests, because it divides the scroll offset
 * by that width.
 */
const WIDTH = 750;

async function openSlides() {
  const network = playNetwork();
  const store = createStore();
  bindStore(store);
  registerComponent(
    ScreenNames.WhatsNewScreen,
    () => WithScreenProviders(store, WhatsNewScreen),
    () => WhatsNewScreen,
  );
  const onContinue = jest.fn();
  render(<NavigationHost splash={null} />);
  await act(() =>
    setRoot({ stack: [{ name: ScreenNames.WhatsNewScreen, passProps: { onContinue } }] }),
  );

  return {
    onContinue,
    getSeenVersion: () => store.getState().launch.whatsNewViewedVersion,
    getReports: async () => (await network.recorded('analytics')).map(({ data }) => data),
    // Takes slide numbers from 1, as the reports do: slide 3 becomes the offset (3 - 1) * 750 =
    // 1500, which the pager turns into index 2.
    swipeTo: (slide: number) =>
      fireEvent.scroll(screen.getByTestId('whatsNew-slides'), {
        nativeEvent: { contentOffset: { x: (slide - 1) * WIDTH, y: 0 } },
      }),
  };
}

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('only the button ends the slides, and it says "Finish" on the last one', async () => {
  const { swipeTo, onContinue, getSeenVersion, getReports } = await openSlides();
  swipeTo(3);
  expect(screen.queryByRole('button', { name: 'Skip' })).toBeNull();
  expect(screen.getByRole('button', { name: 'Finish' })).toBeTruthy();

  swipeTo(2);
  expect(onContinue).not.toHaveBeenCalled();
  expect(getSeenVersion()).toBeNull();

  press('Skip');
  // The second press finds the screen already over, so it adds neither a call nor a report.
  press('Skip');
  expect(onContinue).toHaveBeenCalledTimes(1);
  expect(getSeenVersion()).toBe('10.0.0');
  const slide = (number: number) => expect.objectContaining({ variant: '10.0.0', slide: number });
  // The first report comes from mounting, the next two from the swipes, and the last from the
  // button.
  expect(await getReports()).toEqual([
    slide(1),
    slide(3),
    slide(2),
    expect.objectContaining({ slide: 2, navPress: 'skip' }),
  ]);
});

test.each([
  ['', 'uk-en'],
  ['rw-en', 'uk-en'],
  ['be-fr', 'fr-fr'],
  ['be-nl', 'nl-nl'],
])('the market %j sees the pictures of %s', (market, sameAs) => {
  const getPictures = (code: string) => getWhatsNewSlides(code).map(({ image }) => image);
  expect(getPictures(market)).toEqual(getPictures(sameAs));
  const ofAllLanguages = ['uk-en', 'de-de', 'fr-fr', 'nl-nl'].flatMap(getPictures);
  expect(new Set(ofAllLanguages).size).toBe(12);
});
