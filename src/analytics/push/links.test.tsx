/*
 * Tests the way from a pressed notification to the opened screen, with the real navigator and
 * host. Links enter through `openPushLink`, and the home screen picks them up with
 * `useAirshipDeeplinks`. `shown` collects the name of each screen that appears, so a test sees
 * both what opened and in which order. Timers are fake, so moves go through `settle`.
 */
import { act, render, screen } from '@testing-library/react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { NavigationHost } from '@/core/navigation/host';
import { DashboardScreen, LFFScreen, TicketsScreen } from '@/core/navigation/names';
import * as navigator from '@/core/navigation/navigator';
import { crashReports } from '@/platform/crashReports';
import { openPushLink } from '@/platform/push/links';

import { useAirshipDeeplinks } from '.';

const Home = ({ componentId }: { componentId: string }) => {
  useAirshipDeeplinks(componentId, () => {});
  return <CorvantaText>{`home ${componentId}`}</CorvantaText>;
};

/**
 * JSON leaves out undefined values, so the text holds just what the link passed on, and `{}` if
 * that was nothing.
 */
const Linked = (props: { componentId: string }) => (
  <CorvantaText>{`opened with ${JSON.stringify({ ...props, componentId: undefined })}`}</CorvantaText>
);

/** Nothing reports the end of a transition here, so each move waits for its time limit. */
const settle = async (move: () => unknown) =>
  act(async () => {
    // Not awaited, since the move may only finish once the timers below have advanced.
    void move();
    await jest.advanceTimersByTimeAsync(2000);
  });

const press = (link: string) => settle(() => openPushLink(link));

const showHome = () =>
  settle(() =>
    navigator.setRoot({
      bottomTabs: [
        { stack: [navigator.toUncheckedScreen({ name: DashboardScreen, id: DashboardScreen })] },
      ],
    }),
  );

let shown: string[];
let stopListening: () => void;

// The screens have to be registered before a test shows them, and the timers faked before the host
// renders.
beforeEach(() => {
  jest.useFakeTimers();
  navigator.registerComponent(DashboardScreen, () => Home);
  navigator.registerComponent(LFFScreen, () => Linked);
  navigator.registerComponent(TicketsScreen, () => Linked);
  render(<NavigationHost splash={null} />);
  shown = [];
  stopListening = navigator.listenTo('didAppear', ({ componentName }) => shown.push(componentName));
});

afterEach(() => {
  stopListening();
  jest.useRealTimers();
});

// The query is split off before the path is divided at "/", so an address inside it survives
// whole. An empty query passes nothing on, and path segments after the screen name are ignored.
it.each([
  ['LFFScreen?origin=7015400', { queryString: 'origin=7015400' }],
  [
    'LFFScreen?page=https://www.example.com/a?b=c/d',
    { queryString: 'page=https://www.example.com/a?b=c/d' },
  ],
  ['LFFScreen?', {}],
  ['LFFScreen', {}],
  ['LFFScreen/more', {}],
])('"%s" opens its screen with the whole query', async (target, given) => {
  await showHome();
  await press(`corvanta://dl/navigate/push/${target}`);
  expect(screen.getByText(`opened with ${JSON.stringify(given)}`)).toBeVisible();
});

it('opens above the visible screen, even after a modal was closed', async () => {
  await showHome();
  await settle(() =>
    navigator.showModal(navigator.toUncheckedScreen({ name: TicketsScreen, id: 'modal' })),
  );
  await press('corvanta://dl/navigate/push/LFFScreen');
  await settle(() => navigator.dismissModal('modal'));
  await press('corvanta://dl/navigate/push/LFFScreen');

  // The first press opens its screen above the modal. Closing the modal takes that screen along,
  // so the dashboard appears again, and the second press opens above it.
  expect(shown).toEqual([DashboardScreen, TicketsScreen, LFFScreen, DashboardScreen, LFFScreen]);
});

it('opens one screen per press, even if the home screen is open twice', async () => {
  await showHome();
  // Now two home screens listen. If both followed the next link, LFFScreen would be listed twice.
  await press('corvanta://dl/navigate/push/DashboardScreen');
  await press('corvanta://dl/navigate/push/LFFScreen');
  expect(shown).toEqual([DashboardScreen, DashboardScreen, LFFScreen]);
});

it('opens in a new window, even if the phone closes the old one only then', async () => {
  await showHome();
  // Taken before the second render, because `screen` then refers to the new window.
  const closeOldWindow = screen.unmount;
  render(<NavigationHost splash={null} />);
  await showHome();
  // The old home screen stops listening after the new one has started. Its cleanup must not take
  // away the new one's listener.
  closeOldWindow();
  await press('corvanta://dl/navigate/push/LFFScreen');
  expect(shown).toEqual([DashboardScreen, DashboardScreen, LFFScreen]);
});

it('keeps the link of the notification that started the app until the home screen listens', async () => {
  // Nothing is on screen yet, so nobody listens when the link arrives.
  openPushLink('corvanta://dl/navigate/push/LFFScreen');
  await showHome();
  expect(shown).toEqual([DashboardScreen, LFFScreen]);
});

// Each row fails at one check: the prefix, the action, the command or the screen name.
// `constructor` is a property that every plain object inherits, so a careless lookup would take it
// for a screen.
it.each([
  ['https://www.example.com/navigate/push/LFFScreen', 'invalid deeplink: '],
  ['corvanta://app/navigate/push/LFFScreen', 'invalid deeplink: '],
  ['corvanta://dl/open/push/LFFScreen', 'invalid action type: '],
  ['corvanta://dl/navigate/showModal/LFFScreen', 'invalid navigation command: '],
  ['corvanta://dl/navigate/push/', 'invalid navigation command: '],
  ['corvanta://dl/navigate/push/constructor', 'invalid navigation command: '],
  ['corvanta://dl/navigate/', 'invalid navigation command: '],
])('"%s" opens nothing and is reported', async (link, reason) => {
  const report = jest.spyOn(crashReports, 'captureError').mockImplementation();
  await showHome();
  // The e-mail address must not reach the report, so the expected message ends before the query.
  await press(`${link}?email=nora@example.com`);

  // A bad command is reported by its path only, because the prefix has been cut off by then.
  const told = reason.includes('command') ? link.replace('corvanta://dl/', '') : link;
  expect(report.mock.lastCall?.[0].message).toBe(`Airship - ${reason}${told}`);
  expect(shown).toEqual([DashboardScreen]);
});
