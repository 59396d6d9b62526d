/*
 * Drives the search form on a simulated phone, from pressing its fields to the address handed to
 * the booking pages. Most tests change the form through the helpers and then call `search`, which
 * reads the query and goes back, so the form can be searched again in the same test.
 * `phone.shown.at(-1)` is the screen on top, and the helpers wait for it to change before they go
 * on. The phone is shared by the tests, while the form is opened afresh before each.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { AccessibilityInfo, AppState } from 'react-native';

import { DEEPLINK_DASHBOARD } from '@/config/manageBookingPages';
import { BookingMagnetScreen, BPAScreen } from '@/core/navigation/names';
import { pop } from '@/core/navigation/navigator';
import { updateUser } from '@/data/customer/actions';
import { logoutUser } from '@/data/customer/logoutUser';
import { ProfileSubscriptionStatus } from '@/data/schema/customerIdentity.generated';
import type { WebViewProps } from '@/platform/webView/contract';

import { sampleCustomers } from '../../../../simulator/samples/customers';
import { aPhone } from '../../../../tests/aPhone';

const phone = aPhone();

/**
 * Adds an active subscription to a sample customer. The cast is needed because this one holds just
 * a status.
 */
const passOwner = () => {
  const { profile, ...customer } = sampleCustomers.tier1;
  const subscriptions = [{ status: ProfileSubscriptionStatus.ACTIVE }];
  return { ...customer, profile: { ...profile, subscriptions } } as typeof sampleCustomers.tier1;
};

/** Also what another screen still covers, while that one is sliding away. */
const press = (testId: string) =>
  act(async () => fireEvent.press(screen.getByTestId(testId, { includeHiddenElements: true })));

async function confirmPassengers() {
  await press('button-action-confirm_passengers');
  // Waits for the form, as later steps press its fields.
  await waitFor(() => expect(phone.shown.at(-1)?.componentName).toBe(BookingMagnetScreen));
}

/** The query passed to the booking pages, as pairs. */
async function search(): Promise<string[]> {
  await press('button-action-search');
  await waitFor(() => expect(phone.shown.at(-1)?.componentName).toBe(BPAScreen));
  // Read before the pop, which takes the booking screen and its props off the stack.
  const { componentId, passProps } = phone.shown.at(-1) ?? {};
  await act(() => pop(componentId ?? ''));
  // The query starts with `?&`, so `…?&adult=2&child=1` gives `adult=2` and `child=1`. An address
  // without that mark gives an empty list.
  return String(passProps?.vireoUri).split('?&')[1]?.split('&') ?? [];
}

beforeEach(() => phone.show({ stack: [{ name: BookingMagnetScreen }] }));

test('searches for a group with a child, and shows it in the form', async () => {
  await press('bookingMagnet-passenger-field');
  // The form starts with one adult, so one press makes two, and with the child the party is three.
  await press('icon-button-ps-select-plus-adult');
  await press('icon-button-ps-select-plus-child');
  await confirmPassengers();
  expect(screen.getByText('3 passengers')).toBeTruthy();
  expect(await search()).toEqual(expect.arrayContaining(['adult=2', 'child=1']));
});

async function chooseStation(field: 'origin' | 'destination', name: string) {
  await press(`${field}-touchable`);
  fireEvent.changeText(await screen.findByTestId(/input-topNav/), name);
  fireEvent.press(await screen.findByRole('button', { name: new RegExp(name) }));
  // Choosing a station closes the list by itself, so there is no button to press here.
  await waitFor(() => expect(phone.shown.at(-1)?.componentName).toBe(BookingMagnetScreen));
}

test('a station without a train to the other end is found too, and the form says why that is empty', async () => {
  const [london, lille, marseille] = ['7015400', '8722326', '8775100'];
  // Messages don't stay, but are read out.
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility').mockClear();
  // Keeps just the two station pairs, in the order of the query. An end that is empty in the form
  // has no pair.
  const getStations = async () =>
    (await search()).filter(pair => /^(origin|destination)=/.test(pair));

  await chooseStation('destination', 'London');
  // Choosing London as the destination leaves the origin empty, and that isn't announced.
  expect(await getStations()).toEqual([`destination=${london}`]);
  await chooseStation('origin', 'Lille');
  expect(await getStations()).toEqual([`origin=${lille}`, `destination=${london}`]);
  expect(announce).not.toHaveBeenCalled();

  await chooseStation('destination', 'Marseille');
  const sorry = 'Sorry, we don’t sell journeys between these stations.';
  await waitFor(() => expect(announce.mock.calls).toEqual([[sorry]]));
  // Lille to Marseille isn't sold. The station chosen last stays and the other end is emptied, so
  // the query has the destination alone.
  expect(await getStations()).toEqual([`destination=${marseille}`]);
  expect(screen.getByText(sorry)).toBeTruthy();
  // A new origin that does have a journey to Marseille clears the explanation.
  await chooseStation('origin', 'London');
  expect(screen.queryByText(sorry)).toBeNull();
});

test('a search that fails returns to the form, which says so', async () => {
  await press('button-action-search');
  const { onMessage } = (await screen.findByTestId('webview')).props as WebViewProps;
  const message = { data: '{"type":"TRAIN_SEARCH_ERROR"}', url: DEEPLINK_DASHBOARD };
  // Posts the message as the page would, through the web view's own handler.
  await act(async () => onMessage({ nativeEvent: message }));
  await waitFor(() => expect(phone.shown.at(-1)?.componentName).toBe(BookingMagnetScreen));
  // Looked for after the form is back on top, which shows that the message outlives the booking
  // screen.
  expect(await screen.findByText('Sorry, something went wrong. Please try again.')).toBeVisible();
});

test('a form that was left in view over midnight searches from the new day', async () => {
  // The form is already open by now, so its date was set on the day before the one it will be
  // searched on.
  const tomorrow = dayjs().add(1, 'day');
  // Only the clock is moved. The timers listed stay real, because navigation and `waitFor` would
  // otherwise stand still.
  jest.useFakeTimers({
    now: tomorrow.toDate(),
    doNotFake: ['setTimeout', 'setInterval', 'setImmediate', 'nextTick', 'queueMicrotask'],
  });
  const pairs = await search();
  // Restored before the expectation, so a failure doesn't leave the later tests on a moved clock.
  jest.useRealTimers();
  expect(pairs).toContain(`outbound=${tomorrow.format('YYYY-MM-DD')}`);
});

test('can’t search without anybody who may travel alone', async () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility').mockClear();
  await press('bookingMagnet-passenger-field');
  await press('icon-button-ps-select-minus-adult');
  const reason = screen.getByText(/There must be at least one adult/).props.children;
  // Taking away the one adult announces the new count first and then the reason why the party
  // can't be confirmed.
  expect(announce.mock.calls).toEqual([['0'], [reason]]);
  expect(screen.getByRole('button', { name: 'Confirm Passengers' })).toBeDisabled();
  // A youth may travel without an adult, so the party is valid again with no adult in it.
  await press('icon-button-ps-select-plus-youth');
  expect(screen.getByRole('button', { name: 'Confirm Passengers' })).toBeEnabled();
});

test('a pass is only used for its owner, and never with a wheelchair', async () => {
  // The customer signs in while the form is open, so the form has to pick up the pass without
  // being opened again.
  act(() => void phone.store.dispatch(updateUser({ data: passOwner() })));
  expect(await search()).toContain('bookingType=subscription');

  await press('bookingMagnet-passenger-field');
  fireEvent(screen.getByTestId('switch-wheelChair'), 'valueChange', true);
  await confirmPassengers();
  // Signing out and in again makes the pass appear anew while the wheelchair is still chosen, and
  // it must not take over the booking type.
  await act(async () => phone.store.dispatch(logoutUser()));
  act(() => void phone.store.dispatch(updateUser({ data: passOwner() })));
  const pairs = await search();
  // Compares the whole filtered list, so a second `bookingType` beside the wheelchair one would
  // fail too.
  expect(pairs.filter(pair => pair.startsWith('bookingType'))).toEqual(['bookingType=wheelchair']);
});

/** Returns the days that can be chosen. */
async function openDates() {
  await press('bookingMagnetField-primary-from');
  const layout = { x: 0, y: 0, width: 390, height: 600 };
  // Nothing is measured in a test, so the calendar is told its size by hand.
  fireEvent(await screen.findByTestId('calendar'), 'layout', { nativeEvent: { layout } });
  // Matches spoken dates such as `Monday, 3 March 2025`, leaving out days that are disabled.
  return screen.findAllByRole('button', { name: /day, \d+ \w+ \d{4}$/, disabled: false });
}

test('asks once for the days of a route, however often the dates are opened', async () => {
  const getDayRequests = async () =>
    (await phone.server.getRequests()).filter(name => name === 'journeyAvailabilitySearch');

  await openDates();
  const { length } = await getDayRequests();
  // Without this, the comparison below would also pass if no request had been made at all.
  expect(length).toBeGreaterThan(0);
  await press('button-action-date-selector');
  await waitFor(() => expect(phone.shown.at(-1)?.componentName).toBe(BookingMagnetScreen));
  await openDates();
  expect(await getDayRequests()).toHaveLength(length);
});

test('days that couldn’t be loaded open when the traveller returns to the app', async () => {
  // The days of the usual route are known from other tests.
  await chooseStation('destination', 'Lille');
  // Spied on before the dates open, so that the listeners they add are among the recorded calls.
  const listen = jest.spyOn(AppState, 'addEventListener');
  const faults = [{ operation: 'journeyAvailabilitySearch', kind: 'drop' } as const];
  await phone.server.change({ faults });
  // Not awaited yet: it resolves once there are days to choose, and that takes the return to the
  // app below.
  const opening = openDates();
  await screen.findByText(/something went wrong/);
  await phone.server.change({ faults: [] });
  // The second argument of each recorded call is the listener. Calling it with `active` stands for
  // the traveller coming back, after the fault has been lifted.
  await act(async () => listen.mock.calls.forEach(([, tell]) => tell('active')));
  expect(await opening).not.toHaveLength(0);
});

test('searches for the saved day, even while the dates are still sliding away', async () => {
  // The last day that can be chosen, which is unlikely to be the one the form starts with.
  const [day] = (await openDates()).slice(-1);
  if (!day) throw new Error('No day can be chosen');
  // Drops the weekday, so that `Monday, 3 March 2025` becomes `3 March 2025`, which dayjs can read
  // and format as `2025-03-03`.
  const spoken = String(day.props.accessibilityLabel).replace(/^\w+, /, '');
  await act(async () => fireEvent.press(day));
  // Unlike in the other tests, nothing waits for the form here. The search is pressed while the
  // dates may still cover it.
  fireEvent.press(screen.getByTestId('button-action-date-selector'));
  expect(await search()).toContain(`outbound=${dayjs(spoken).format('YYYY-MM-DD')}`);
});
