/*
 * Tests where a message ends up when its screen is covered, left or used by another customer. They
 * run on the real navigation host with two tabs, and each starts with a form pushed onto the first
 * tab. Every screen's form leaves its `setFeedbackState` in `answer`, so a test can speak for a
 * screen even after it has gone.
 */
import { act, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Provider } from 'react-redux';

import { NavigationHost } from '@/core/navigation/host';
import { CookiePolicyScreen, DashboardScreen, MoreScreen } from '@/core/navigation/names';
import {
  mergeOptions,
  pop,
  push,
  registerComponent,
  setRoot,
  toUncheckedScreen,
} from '@/core/navigation/navigator';
import { NavigationContext } from '@/core/navigation/useNavigation';
import { bindStore } from '@/core/store/access';
import { createStore } from '@/core/store/store';
import { updateUser } from '@/data/customer/actions';

import { FeedbackStateProvider, useFeedbackState } from '.';
import { sampleCustomers } from '../../../../simulator/samples/customers';
import type { FeedbackRecord } from './feedback';

/** What each screen's form calls when its answer arrives, by the screen's name. */
let answer: Record<string, (record: FeedbackRecord) => void>;

/**
 * The function changes with the customer, and the effect then stores the new one. Nothing is
 * removed on unmount: a late answer has to be able to call the function of a screen that was left.
 */
function Form({ name }: { name: string }) {
  const { setFeedbackState } = useFeedbackState();
  useEffect(() => {
    answer[name] = setFeedbackState;
  }, [name, setFeedbackState]);
  return null;
}

/**
 * Two providers, one inside the other, as a screen may have. The form talks to the inner one,
 * while messages from other screens go to the outer one alone.
 */
const makeScreen = (name: string) => () => {
  const Screen = ({ componentId }: { componentId: string }) => (
    <NavigationContext value={componentId}>
      <Provider store={store}>
        <FeedbackStateProvider>
          <FeedbackStateProvider>
            <Form name={name} />
          </FeedbackStateProvider>
        </FeedbackStateProvider>
      </Provider>
    </NavigationContext>
  );
  return Screen;
};

/** Nothing reports the end of a movement here, so each waits for its time limit. */
const finish = (move: () => Promise<void>) =>
  act(async () => {
    // The movement starts first and is awaited last. Its time limit runs on the fake clock, so
    // awaiting it before moving the clock would never end.
    const moved = move();
    await jest.advanceTimersByTimeAsync(1000);
    await moved;
  });

const openForm = () =>
  finish(() => push(DashboardScreen, toUncheckedScreen({ name: CookiePolicyScreen, id: 'form' })));
const tell = (record: FeedbackRecord) => act(async () => answer[CookiePolicyScreen]?.(record));
const selectTab = (currentTabIndex: number) =>
  act(async () => mergeOptions(DashboardScreen, { bottomTabs: { currentTabIndex } }));

/** Hidden elements, such as those of a covered screen, don't count. */
const getTold = () => screen.queryAllByTestId('corvantaText-validationMessage').length;

let store: ReturnType<typeof createStore>;

// The store is bound and the customer signed in before anything is drawn, and the screens are
// registered before `setRoot` names them.
beforeEach(async () => {
  store = createStore();
  bindStore(store);
  store.dispatch(updateUser({ data: sampleCustomers.tier1 }));
  jest.useFakeTimers();
  answer = {};
  for (const name of [DashboardScreen, MoreScreen, CookiePolicyScreen] as const) {
    registerComponent(name, makeScreen(name));
  }
  render(<NavigationHost splash={null} />);
  await finish(() =>
    setRoot({
      bottomTabs: [
        { stack: [{ name: DashboardScreen, id: DashboardScreen }] },
        { stack: [{ name: MoreScreen, id: MoreScreen }] },
      ],
    }),
  );
  await openForm();
});
afterEach(() => jest.useRealTimers());

// The 20 seconds are far more than a toast's time, yet none of it is used up, because the slide
// starts only when the screen is uncovered.
test('a message waits while another tab covers its screen', async () => {
  await selectTab(1);
  await tell({ message: 'Saved' });
  await act(() => jest.advanceTimersByTimeAsync(20_000));
  expect(getTold()).toBe(0);

  await selectTab(0);
  expect(screen.getByText('Saved')).toBeTruthy();
});

// With a wait of 1000 the first toast is still running when the second message comes; with 10,000
// it has ended. The first one's end must not clear the second. Records are compared as objects and
// not by text, so a repeated `Saved` counts as new.
test.each([
  { title: 'another message', next: 'Not saved', waits: 1000 },
  { title: 'the same message again', next: 'Saved', waits: 1000 },
  { title: 'the same message after the first has ended', next: 'Saved', waits: 10_000 },
])('$title that comes while the screen is covered is told there later', async toast => {
  const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
  await tell({ message: 'Saved' });
  await selectTab(1);
  await wait(toast.waits);
  await tell({ message: toast.next });
  await wait(10_000);

  await selectTab(0);
  await wait(1000);
  expect(screen.getByText(toast.next)).toBeTruthy();
  await wait(10_000);
  expect(getTold()).toBe(0);
});

// In the first case the form has gone before the message comes; in the second it goes with the
// message still waiting. Either way the text loses its link markup. Finding it exactly once shows
// that nested providers don't both draw it, and the last check that the first tab doesn't repeat
// it.
test.each([
  ['comes after its screen was left', () => finish(() => pop('form'))],
  ['was still waiting when its screen went', () => selectTab(1)],
])('a message that %s shows on the visible screen, once', async (_, leave) => {
  await leave();
  await tell({ message: 'Choose a [new password](corvanta://password)' });
  await finish(() => pop('form'));

  expect(screen.getAllByText('Choose a new password')).toHaveLength(1);
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  await selectTab(0);
  expect(getTold()).toBe(0);
});

// The answer comes between the start of the movement and its end, so the message may never be
// drawn on the form before that goes.
test('a message that comes at the moment when its screen is left isn’t lost', async () => {
  await finish(async () => {
    const left = pop('form');
    answer[CookiePolicyScreen]?.({ message: 'Saved' });
    await left;
  });
  expect(screen.getByText('Saved')).toBeTruthy();
});

test('nobody hears of a failure to load a screen that was left', async () => {
  await finish(() => pop('form'));
  await tell({ message: 'Try again', isError: true, isOnlyForScreen: true });
  expect(getTold()).toBe(0);
});

describe('a message about what somebody did before the next customer signed in', () => {
  const { tier1: nora, tier2: tomas } = sampleCustomers;
  const signIn = (data: typeof nora | null) =>
    act(async () => store.dispatch(updateUser({ data })));

  // The form has gone, so `answer` still holds the function from the first customer, whose id goes
  // with the message.
  test('on a screen that was left isn’t shown', async () => {
    await finish(() => pop('form'));
    await signIn(tomas);
    await tell({ message: 'You have left the club' });
    expect(getTold()).toBe(0);
  });

  // `pressed` is taken while `by` is signed in, since the form stores another function after each
  // change. Tier 1's id against tier 2's account differs, so nothing is told. A guest's message
  // has no id, and after signing out there is no account: in both cases there is nothing to
  // compare, and it is told.
  test.each([
    { title: 'isn’t shown', by: nora, next: tomas, told: 0 },
    { title: 'is shown if it was a guest, who may have been signing in', next: tomas, told: 1 },
    { title: 'is shown if nobody has signed in since', by: nora, told: 1 },
  ])('on a screen that stays open $title', async ({ by = null, next = null, told }) => {
    // The screen was opened by a guest or somebody else.
    await signIn(null);
    await signIn(by);
    const pressed = answer[CookiePolicyScreen];
    await signIn(null);
    await signIn(next);
    await act(async () => pressed?.({ message: 'You have joined the club' }));
    expect(getTold()).toBe(told);
  });

  // The waiting message is dropped when the other customer appears, not just hidden. Otherwise it
  // would come up after she signs out, when there is no account left to compare it with.
  test('isn’t shown if it was still waiting, not even after she has signed out', async () => {
    await selectTab(1);
    await tell({ message: 'You have joined the club' });
    await signIn(tomas);
    await selectTab(0);
    expect(getTold()).toBe(0);
    await signIn(null);
    expect(getTold()).toBe(0);
  });
});
