/*
 * Drives a mounted host through the navigator's calls and checks which screens stay open, which
 * one is in view and which events go out. Before each test the screens are registered, the host is
 * drawn and the tabs become the root. Unless a test registers another, a screen just writes its id
 * and whether it is in view, and the tests read that text back. Which screens are open comes from
 * the registry instead, since covered ones count too. Queued moves go through `finish`, which
 * moves the fake clock past the host's time limit; merged options take effect without it.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { crashReports } from '@/platform/crashReports';

import { NavigationHost } from './host';
import {
  BookingMagnetScreen,
  DashboardScreen,
  MoreScreen,
  LiveTrainTimesScreen,
  TicketsScreen,
  YourBookingsScreen,
} from './names';
import * as navigator from './navigator';
import { getOpenScreen } from './openScreens';
import { NavigationContext } from './useNavigation';
import { useIsVisible } from './visibility';

const { listenTo } = navigator;

/**
 * The order counts: `selectTab` takes an index into this list, so `selectTab(2)` shows
 * `YourBookingsScreen`.
 */
const TABS = [DashboardScreen, BookingMagnetScreen, YourBookingsScreen, MoreScreen] as const;

interface Props {
  componentId: string;
  pnr?: string;
  onContinue?: () => void;
}

/**
 * `getInView` searches for the ending "is in view" and cuts it off to get the id, so the two
 * wordings must change together.
 */
const Visibility = ({ componentId }: Props) => (
  <CorvantaText>{`${componentId} is ${useIsVisible() ? 'in view' : 'covered'}`}</CorvantaText>
);

/**
 * The options hang on the component function itself, where the registry reads them. Registered
 * without a `bare` maker, this one also runs for each reading of the options, so it must return
 * the same options every time.
 */
const makeScreen = () =>
  Object.assign(
    (props: Props) => (
      <NavigationContext value={props.componentId}>
        <Visibility {...props} />
        <CorvantaText
          onPress={props.onContinue}
        >{`continue from ${props.componentId}`}</CorvantaText>
      </NavigationContext>
    ),
    {
      // The registry passes an object even if the screen was opened without properties, so the
      // default applies then and the title is "untitled".
      options: ({ pnr = 'untitled' }: { pnr?: string }) => ({
        topBar: { title: { text: pnr, colour: 'red' }, background: 'navy' },
      }),
    },
  );

/** Nothing reports the end of a transition here, so each move waits for its time limit. */
const finish = async (...moves: (() => Promise<void>)[]) =>
  act(async () => {
    // All moves start before any is awaited, so they queue up as if called in quick succession.
    const all = Promise.all(moves.map(move => move()));
    // The host gives up on a transition after 700 ms, so a second for each move is enough: four
    // moves take at most 2800 of 4000 ms. Without moves the clock advances by 0, which only lets
    // pending promises run.
    await jest.advanceTimersByTimeAsync(1000 * moves.length);
    // Awaited only now, because the time limits run on the fake clock: awaiting earlier would
    // block for good. A move that failed makes the test fail here.
    await all;
  });

/**
 * Each tab's first screen gets its name as its id. Otherwise the registry would add a running
 * number, and the tests couldn't address it by name.
 */
const showTabs = () =>
  finish(() =>
    navigator.setRoot({ bottomTabs: TABS.map(name => ({ stack: [{ name, id: name }] })) }),
  );

/**
 * The index alone picks the tab; the id only says whose options are merged. This bypasses the
 * queue of moves, so the clock needn't advance.
 */
const selectTab = (currentTabIndex: number) =>
  act(async () => navigator.mergeOptions(DashboardScreen, { bottomTabs: { currentTabIndex } }));

const { push, pop, popToRoot, showModal, dismissModal, mergeOptions } = navigator;
/**
 * All these screens share one name, so only the id tells them apart. `showModal` compares names,
 * though, and takes two of them for the same modal.
 */
const tickets = (id: string, more: Pick<navigator.Screen, 'passProps' | 'options'> = {}) =>
  navigator.toUncheckedScreen({ name: TicketsScreen, id, ...more });

/** Those of the given screens that are open, covered or not. */
const getOpen = (...ids: string[]) => ids.filter(id => getOpenScreen(id) !== undefined);

/**
 * Hidden elements are included, so a screen that is wrongly in view below another one would be
 * listed too. If none is in view, the query throws instead of returning an empty list.
 */
const getInView = () =>
  screen
    .getAllByText(/is in view$/, { includeHiddenElements: true })
    .map(({ props }) => String(props.children).replace(' is in view', ''));

/**
 * Ids in the order of the events: "+" for a screen that appeared, "-" for one that disappeared.
 */
let comings: string[];
/**
 * Tests add their own listeners here, so that these end with the test even if it fails.
 */
let stopListening: (() => void)[];

beforeEach(async () => {
  // Comes before the host is drawn, so that its time limits run on the fake clock.
  jest.useFakeTimers();
  // Registering a name again replaces its maker, which undoes what an earlier test registered.
  for (const name of [...TABS, TicketsScreen] as const) {
    navigator.registerComponent(name, makeScreen);
  }
  comings = [];
  render(<NavigationHost splash={<CorvantaText>splash</CorvantaText>} />);
  await showTabs();
  // Added only once the tabs stand, so the list starts empty, without a "+" for the first tab.
  stopListening = [
    listenTo('didAppear', ({ componentId }) => comings.push(`+${componentId}`)),
    listenTo('didDisappear', ({ componentId }) => comings.push(`-${componentId}`)),
  ];
});

afterEach(() => {
  stopListening.forEach(stop => stop());
  jest.useRealTimers();
});

it('runs the calls in order, without waiting for the caller', async () => {
  const finished: string[] = [];
  // When the second call is made, "first" isn't open yet; it works because each change is applied
  // only when its turn comes. The stack grows to "first", "second", then loses "first" from below
  // "second", and the modal covers what is left.
  await finish(
    () => push(DashboardScreen, tickets('first')).then(() => void finished.push('first')),
    () => push('first', tickets('second')).then(() => void finished.push('second')),
    () => pop('first').then(() => void finished.push('pop')),
    () => showModal(tickets('modal')).then(() => void finished.push('modal')),
  );

  expect(finished).toEqual(['first', 'second', 'pop', 'modal']);
  expect(getOpen('first', 'second', 'modal')).toEqual(['second', 'modal']);
  expect(getInView()).toEqual(['modal']);
});

it('goes on after a failed call', async () => {
  const failed = jest.fn();
  // Nothing here registers this name, so opening it throws while the move runs and its promise
  // rejects. The `catch` keeps `finish` from failing, and the queue goes on with the next push.
  await finish(
    () => push(DashboardScreen, { name: LiveTrainTimesScreen }).catch(failed),
    () => push(DashboardScreen, tickets('next')),
  );
  expect(failed).toHaveBeenCalledTimes(1);
  expect(getInView()).toEqual(['next']);
});

it('tells everybody that a screen appears, also if one of them fails', async () => {
  const report = jest.spyOn(crashReports, 'captureError').mockReturnValue();
  const failure = new Error('The service has no key');
  const listener = jest.fn();
  // The failing listener is added before the other one, which would miss the event if the failure
  // ended the round.
  stopListening.push(
    listenTo('didAppear', () => {
      throw failure;
    }),
    listenTo('didAppear', listener),
  );
  await selectTab(2);
  expect(getInView()).toEqual([YourBookingsScreen]);
  expect(listener).toHaveBeenCalledTimes(1);
  expect(report).toHaveBeenCalledWith(failure);
});

it('reports which screens appear and disappear', async () => {
  await finish(() => push(DashboardScreen, tickets('over')));
  await finish(() => showModal(tickets('modal')));
  await finish(() => dismissModal('modal'));
  await finish(() => pop('over'));
  await selectTab(2);

  // The screen that leaves is reported before the one that comes. A covered screen counts as gone
  // although it stays open, so "over" disappears twice: under the modal and when popped.
  expect(comings.join(' ')).toBe(
    `-${DashboardScreen} +over -over +modal -modal +over -over +${DashboardScreen} ` +
      `-${DashboardScreen} +${YourBookingsScreen}`,
  );
});

describe('with a stack and a modal, each two screens high', () => {
  // Leaves "a" and "b" above the first tab's own screen, and "m" and "n" in a modal over them,
  // with "n" in view.
  beforeEach(() =>
    finish(
      () => push(DashboardScreen, tickets('a')),
      () => push('a', tickets('b')),
      () => showModal({ stack: [tickets('m'), tickets('n')] }),
    ),
  );

  // Each row has a title, the move, the ids still open and the one in view. The open ids follow
  // the order in which they are asked for, not their place: "x" comes last even when it lies under
  // the modal.
  it.each<[string, () => Promise<void>, string, string]>([
    ['pops a covered screen', () => pop('a'), 'b m n', 'n'],
    ['pops a covered stack to its root', () => popToRoot('b'), 'm n', 'n'],
    ['pops within a modal', () => pop('n'), 'a b m', 'm'],
    ['keeps the first screen of a stack', () => pop('m'), 'a b m n', 'n'],
    ['dismisses a modal by any of its screens', () => dismissModal('m'), 'a b', 'b'],
    ['pops a screen that is in no modal, when dismissed', () => dismissModal('b'), 'a m n', 'n'],
    ['does nothing for an unknown screen', () => pop('nobody'), 'a b m n', 'n'],
    ['pushes nothing beside an unknown one', () => push('nobody', tickets('x')), 'a b m n', 'n'],
    ['pushes under a modal', () => push('b', tickets('x')), 'a b m n x', 'n'],
    [
      'replaces everything with a new root',
      () => navigator.setRoot({ stack: [tickets('x')] }),
      'x',
      'x',
    ],
  ])('%s', async (_, move, open, inView) => {
    await finish(move);
    expect(getOpen('a', 'b', 'm', 'n', 'x').join(' ')).toBe(open);
    expect(getInView()).toEqual([inView]);
  });
});

it('pushes onto a tab that is out of view without switching to it', async () => {
  // The id decides which stack grows, whichever tab is selected.
  await finish(() => push(YourBookingsScreen, tickets('there')));
  expect(getInView()).toEqual([DashboardScreen]);
  await selectTab(2);
  expect(getInView()).toEqual(['there']);
});

it('opens a screen once for two quick presses, but twice for two links', async () => {
  const press = (id: string) => () => navigator.pushOnce(DashboardScreen, tickets(id));
  // When the second press has its turn, "first" already covers the dashboard, which is no longer
  // uppermost, so the tree stays as it is.
  await finish(press('first'), press('second'));
  expect(getOpen('first', 'second')).toEqual(['first']);
  await finish(() => push('first', tickets('link')));
  expect(getOpen('first', 'link')).toEqual(['first', 'link']);

  const show = (id: string) => () => showModal(tickets(id));
  // The second modal is turned away because its first screen has the same name as the one shown,
  // although the ids differ.
  await finish(show('modal'), show('again'));
  expect(getOpen('modal', 'again')).toEqual(['modal']);
  await finish(() => navigator.pushOnce('modal', tickets('inside')));
  expect(getInView()).toEqual(['inside']);
});

it('passes a screen its properties unchanged, functions included', async () => {
  const onContinue = jest.fn();
  // The `componentId` among the properties must lose to the screen's real id: the text to press
  // says "over", not "mine".
  await finish(() =>
    push(DashboardScreen, tickets('over', { passProps: { onContinue, componentId: 'mine' } })),
  );
  fireEvent.press(screen.getByText('continue from over'));
  expect(onContinue).toHaveBeenCalledTimes(1);
});

it('layers the options of a call over those of the screen, and these over the defaults', async () => {
  await finish(() =>
    push(
      DashboardScreen,
      tickets('over', {
        passProps: { pnr: 'QWERTY' },
        options: { topBar: { title: { colour: 'white' } } },
      }),
    ),
  );
  await act(async () => {
    navigator.mergeOptions('over', {
      topBar: { title: { size: 16 }, subtitle: { text: 'Paris' } },
    });
    // New defaults make the registry compute all layers again. What was merged before survives,
    // since it is kept with the options given by the caller.
    navigator.setDefaultOptions({ topBar: { background: 'grey', drawBehind: true } });
  });

  // The text and "navy" come from the screen, "white" from the call, 16 and the subtitle from the
  // merge. Of the defaults only `drawBehind` is left, since the screen's own background beats
  // "grey".
  expect(getOpenScreen('over')?.options.topBar).toEqual({
    title: { text: 'QWERTY', colour: 'white', size: 16 },
    subtitle: { text: 'Paris' },
    background: 'navy',
    drawBehind: true,
  });
  expect(screen.getByText('Paris')).toBeOnTheScreen();
});

it('tells an iPhone how the status bar looks above a screen, also if it changes that', async () => {
  const Dark = ({ componentId }: Props) => {
    // Effects of inner components run first, so this change can come before the host watches for
    // changes.
    useEffect(() => mergeOptions(componentId, { statusBar: { style: 'dark' } }), [componentId]);
    return null;
  };
  navigator.registerComponent(TicketsScreen, () => Dark);
  const readStatusBar = () => {
    // Reads what reached the native screen, not what the registry holds, which would be right even
    // if the host passed nothing on.
    const { statusBarStyle, statusBarHidden } = screen.root.findByProps({ screenId: 'over' }).props;
    return { statusBarStyle, statusBarHidden };
  };
  await finish(() => push(DashboardScreen, tickets('over')));
  expect(readStatusBar()).toEqual({ statusBarStyle: 'dark', statusBarHidden: false });
  await act(async () => mergeOptions('over', { statusBar: { style: 'light', visible: false } }));
  expect(readStatusBar()).toEqual({ statusBarStyle: 'light', statusBarHidden: true });
});

it('updates a tab that is out of view at once', async () => {
  await act(async () => navigator.mergeOptions(MoreScreen, { bottomTab: { text: 'Plus' } }));
  // The new text shows on the tab bar while the tab itself stays unselected.
  expect(screen.getByRole('tab', { name: 'Plus' })).not.toBeSelected();
});

it('shows the tab bar if the visible screen wants it', async () => {
  await finish(() =>
    push(DashboardScreen, tickets('over', { options: { bottomTabs: { visible: false } } })),
  );
  // A query that accepts no match, since the other kind throws when there are no tabs.
  expect(screen.queryAllByRole('tab')).toHaveLength(0);
  await finish(() => pop('over'));
  expect(screen.getAllByRole('tab')).toHaveLength(4);
});

it('closes what is open on a tab with a later press, but not with a double tap', async () => {
  await finish(() => push(YourBookingsScreen, tickets('purchase')));
  const press = () =>
    act(async () => fireEvent.press(screen.getByTestId(`tab-${YourBookingsScreen}`)));
  // The first press switches to the tab. The second follows without any time passing, as in a
  // double tap, and must leave "purchase" open.
  await press();
  await press();
  await finish();
  expect(getInView()).toEqual(['purchase']);

  // Enough time for the next press to count as one of its own.
  await act(() => jest.advanceTimersByTimeAsync(1000));
  await press();
  await finish();
  expect(getInView()).toEqual([YourBookingsScreen]);
});

it('reports a press on a button of the top bar with its screen', async () => {
  const pressed = jest.fn();
  stopListening.push(listenTo('navigationButtonPressed', pressed));
  await act(async () =>
    navigator.mergeOptions(DashboardScreen, { topBar: { rightButtons: [{ id: 'dismiss' }] } }),
  );
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(pressed).toHaveBeenCalledWith({ componentId: DashboardScreen, buttonId: 'dismiss' });
});

it('reports a recreated window, and fills it with the next root', async () => {
  const launched = jest.fn();
  stopListening.push(listenTo('appLaunched', launched));
  // Unmounting unbinds the navigator. As there has been a root before, binding the next host
  // announces a launch, and that host stays empty until somebody sets a root.
  screen.unmount();
  render(<NavigationHost splash={<CorvantaText>splash</CorvantaText>} />);
  expect(launched).toHaveBeenCalledTimes(1);
  await showTabs();
  expect(getInView()).toEqual([DashboardScreen]);
});
