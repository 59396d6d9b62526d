/*
 * Runs the widget against a mocked client and fake timers. Each test mounts it through one helper,
 * which lets the first request settle, then plays screen events, presses and passing time in
 * order. What counts afterwards is whether the notice is on the screen and how many requests were
 * sent.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';

import { apiClient } from '@/data/clients';

import { DisruptionWidget } from './DisruptionWidget';

jest.mock('@/data/clients', () => ({
  apiClient: { get: jest.fn() },
  ENDPOINTS: { disruption: { url: '/rest', basePath: '/disruption' } },
}));

const get = jest.mocked(apiClient.get);
/**
 * Answers every following request in the same way, until a later call replaces it.
 */
const answer = (data: unknown) => get.mockResolvedValue({ data } as never);
const notice = { disruption: true, message: '<p>No trains today</p>' };

type Props = Partial<ComponentProps<typeof DisruptionWidget>>;

async function open(props: Props = {}) {
  // Later props win over earlier ones. Changes don't add up: each update starts again from the
  // defaults and the test's own props.
  const draw = (change: Props) => (
    <DisruptionWidget locale="uk-en" appearanceState="didDisappear" {...props} {...change} />
  );
  const { rerender, unmount } = render(draw({}));
  // Advancing by zero milliseconds lets the pending response settle inside `act`, so its state is
  // drawn before the test looks.
  await act(() => jest.advanceTimersByTimeAsync(0));
  return {
    unmount,
    update: async (change: Props) => {
      rerender(draw(change));
      await act(() => jest.advanceTimersByTimeAsync(0));
    },
  };
}

const wait = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
const findNotice = () => screen.queryByText('No trains today');

beforeEach(() => {
  jest.useFakeTimers();
  get.mockReset();
  answer(notice);
});
afterEach(() => jest.useRealTimers());

test('asks for its own market, and shows a current notice', async () => {
  await open();
  expect(get).toHaveBeenCalledWith('/rest/uk-en/disruption');
  expect(findNotice()).toBeOnTheScreen();
  expect(screen.getByText('TRAVEL UPDATES')).toBeOnTheScreen();
});

// All three requests succeed. The first response counts as a notice and is only stopped in
// `render`, for want of a text, while the other two already fail in `readNotice`.
test.each([
  ['no text', { ...notice, message: '' }],
  ['an old notice', { ...notice, disruption: false }],
  ['nothing', undefined],
])('shows nothing for %s', async (_, data) => {
  answer(data);
  await open();
  expect(screen.toJSON()).toBeNull();
});

test('checks every 30 seconds while its screen is visible, and hides a notice it can no longer check', async () => {
  const { update } = await open();
  await update({ appearanceState: 'didAppear' });
  // Reselecting the tab leaves the interval alone, but the following return to 'didAppear' is a
  // change and starts a new one. Two requests in 60 seconds show that the old interval was
  // cleared, as two intervals would send four.
  await update({ appearanceState: 'bottomTabReselected' });
  await update({ appearanceState: 'didAppear' });
  get.mockClear();
  await wait(60);
  expect(get).toHaveBeenCalledTimes(2);

  get.mockRejectedValue(new Error('offline'));
  await wait(30);
  expect(findNotice()).toBeNull();

  await update({ appearanceState: 'didDisappear' });
  get.mockClear();
  await wait(60);
  expect(get).not.toHaveBeenCalled();
});

test('once closed, stays away for five minutes and sends no requests', async () => {
  const { update } = await open();
  await update({ appearanceState: 'didAppear' });
  fireEvent.press(screen.getByLabelText('Close'));
  get.mockClear();

  // One second short of the five minutes. The ticks of the interval in between must not send
  // anything.
  await wait(299);
  expect(findNotice()).toBeNull();
  expect(get).not.toHaveBeenCalled();
  await wait(1);
  expect(findNotice()).toBeOnTheScreen();
});

test('closed again after a response brought it back, stays away for another five minutes', async () => {
  const { update } = await open();
  await update({ appearanceState: 'didAppear' });
  let fail = () => {};
  // This request starts at 30 seconds and stays open until `fail` is called, after the notice was
  // closed. Its failure resets the whole state, the dismissal included, so the check at 60 seconds
  // brings the notice back.
  get.mockReturnValueOnce(new Promise((_, reject) => (fail = () => reject(new Error('offline')))));
  await wait(30);
  fireEvent.press(screen.getByLabelText('Close'));
  fail();
  await wait(0);
  await wait(30);

  // The first close left a timer due at 330 seconds. This one happens at 60, so the notice must
  // stay away until 360, which only works if the first timer is cancelled.
  fireEvent.press(screen.getByLabelText('Close'));
  await wait(299);
  expect(findNotice()).toBeNull();
  await wait(1);
  expect(findNotice()).toBeOnTheScreen();
});

test.each([
  ['background', 1],
  ['uninitialized', 0],
] as const)('after "%s" the open app checks %d times', async (appState, times) => {
  const { update } = await open({ appState });
  // Forgets the request sent on mounting, so that only the change to 'active' is counted.
  get.mockClear();
  await update({ appState: 'active' });
  expect(get).toHaveBeenCalledTimes(times);
});
