/*
 * Tests the toast alone, then with the provider and the wrapper that show it for a screen. Each
 * test draws inside a store and fixed insets, and moves a fake clock past or just short of the
 * toast's five seconds. The store is shared by the whole file, while the clock is replaced for
 * each test.
 */
import { act, fireEvent, render as renderAlone, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import type { ReactElement, ReactNode } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { PlainText } from '@/components/shared/CorvantaText/PlainText';
import { Colours } from '@/components/shared/tokens';
import { bindStore } from '@/core/store/access';
import { createStore } from '@/core/store/store';

import { FeedbackMessage, FeedbackStateProvider, useFeedbackState, WithFeedback } from '.';
import type { FeedbackRecord } from '.';

/**
 * The bottom inset is the one that counts here: the toast must take it over as its padding.
 */
const insets = { top: 24, right: 0, bottom: 48, left: 0 };

const store = createStore();

const Phone = ({ children }: { children: ReactNode }) => (
  <Provider store={store}>
    <SafeAreaInsetsContext value={insets}>{children}</SafeAreaInsetsContext>
  </Provider>
);

const render = (element: ReactElement) => renderAlone(element, { wrapper: Phone });

/** Animations take no time in tests. */
const TOAST_MS = 5000;

// The provider checks each message against the signed-in customer through the bound store, so this
// has to come before any message is set.
beforeAll(() => bindStore(store));
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Timers that run out change state, so the clock moves inside `act` and the screen is up to date
 * afterwards.
 */
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

test.each([
  [
    'a success',
    false,
    Colours.Messaging.SuccessGreen,
    'validation_successIcon-icon-tickInCircleFilled',
  ],
  [
    'a failure',
    true,
    Colours.Messaging.ErrorRed,
    'validation_failedIcon-icon-warningTriangleFilled',
  ],
])(
  '%s has its own colour and icon, and its text stays above the phone’s bar',
  (_, isError, backgroundColor, icon) => {
    render(<FeedbackMessage text="Done" isError={isError} />);

    expect(screen.root).toHaveStyle({ backgroundColor, paddingBottom: insets.bottom });
    expect(screen.getByTestId(icon)).toBeTruthy();
  },
);

// The toast ends at 5000. The clock stands at 4900 for the first check and at 5200 for the second.
// If drawing the same text again restarted the time, the end would come only at 8000 and the last
// check would fail.
test('it ends once it has slid away, and showing the same message again changes nothing', () => {
  const onEnded = jest.fn();
  const show = (text: string) => <FeedbackMessage text={text} onAnimationEnded={onEnded} />;
  render(show('Saved'));

  pass(3000);
  screen.rerender(show('Saved'));
  pass(TOAST_MS - 3000 - 100);
  expect(onEnded).not.toHaveBeenCalled();

  pass(300);
  expect(onEnded).toHaveBeenCalledTimes(1);
});

// The new text at 3000 restarts the time, so the end moves to 8000: nothing is reported at 7900,
// and one end at 8200. The first slide is stopped before it finishes, which is why it doesn't
// count as an end.
test('another message gets its full time, and the interrupted one reports no end', () => {
  const onEnded = jest.fn();
  const show = (text: string) => <FeedbackMessage text={text} onAnimationEnded={onEnded} />;
  render(show('Saved'));

  pass(3000);
  screen.rerender(show('Removed'));
  pass(TOAST_MS - 100);
  expect(onEnded).not.toHaveBeenCalled();

  pass(300);
  expect(onEnded).toHaveBeenCalledTimes(1);
});

test('links in a message can be pressed only if there is a handler for their addresses', () => {
  const onPressHyperLink = jest.fn();
  const text = 'See [cookies](corvanta://cookies)';
  render(<FeedbackMessage text={text} />);
  expect(screen.getByText(text)).toBeTruthy();

  screen.rerender(<FeedbackMessage text={text} onPressHyperLink={onPressHyperLink} />);
  fireEvent.press(screen.getByRole('link', { name: 'cookies' }));

  expect(onPressHyperLink).toHaveBeenCalledWith('corvanta://cookies');
});

const failure: FeedbackRecord = {
  message: 'Wrong password',
  isError: true,
  link: { text: 'Forgot password?', action: jest.fn() },
};

/**
 * Shows in words whether the context holds a record, so that a test can see the state apart from
 * the toast.
 */
function ScreenWithContext() {
  const { feedback, setFeedbackState } = useFeedbackState();
  return (
    <PlainText onPress={() => setFeedbackState(failure)}>{feedback ? 'told' : 'quiet'}</PlainText>
  );
}

// Pressing the link runs its action but leaves the toast up. Once its time is over, the toast and
// the record in the context both go, hence `quiet` at the end.
test('the context shows a record until its toast has gone', () => {
  render(
    <FeedbackStateProvider>
      <ScreenWithContext />
    </FeedbackStateProvider>,
  );

  fireEvent.press(screen.getByText('quiet'));
  fireEvent.press(screen.getByRole('link', { name: 'Forgot password?' }));

  expect(failure.link?.action).toHaveBeenCalledTimes(1);
  expect(screen.getByText('Wrong password')).toBeTruthy();
  pass(TOAST_MS + 200);
  expect(screen.queryByText('Wrong password')).toBeNull();
  expect(screen.getByText('quiet')).toBeTruthy();
});

// A child's effects run before those of the provider around it, so this message arrives before the
// provider's own effects have run. It must be kept all the same. A record only for its screen is
// never handed to another one, so it can only have been shown here.
test('a screen whose request has failed before it is drawn says so', () => {
  function Failed() {
    const { setFeedbackState } = useFeedbackState();
    useEffect(() => setFeedbackState({ ...failure, isOnlyForScreen: true }), [setFeedbackState]);
    return null;
  }
  render(
    <FeedbackStateProvider>
      <Failed />
    </FeedbackStateProvider>,
  );
  expect(screen.getByText('Wrong password')).toBeTruthy();
});

// The context's default value ignores what it is given, so a press does no harm and the text stays
// `quiet`.
test('outside any provider nothing is shown', () => {
  render(<ScreenWithContext />);

  fireEvent.press(screen.getByText('quiet'));

  expect(screen.queryByText('Wrong password')).toBeNull();
});

// The second record has neither `link` nor `isError`. It replaces the first as a whole, so the
// link goes and the icon turns back to success. Its different text also starts a new five seconds.
test('a wrapped screen shows its messages, each without leftovers of the last one', () => {
  const Screen = WithFeedback(({ name }: { name: string }) => {
    const { setFeedbackState } = useFeedbackState();
    return (
      <>
        <PlainText onPress={() => setFeedbackState(failure)}>{name}</PlainText>
        <PlainText onPress={() => setFeedbackState({ message: 'Saved' })}>Save</PlainText>
      </>
    );
  });
  render(<Screen name="Cards" />);

  fireEvent.press(screen.getByText('Cards'));
  expect(screen.getByRole('link', { name: 'Forgot password?' })).toBeTruthy();

  fireEvent.press(screen.getByText('Save'));
  expect(screen.getByText('Saved')).toBeTruthy();
  expect(screen.queryByRole('link')).toBeNull();
  expect(screen.getByTestId('validation_successIcon-icon-tickInCircleFilled')).toBeTruthy();

  pass(TOAST_MS + 200);
  expect(screen.queryByText('Saved')).toBeNull();
});
