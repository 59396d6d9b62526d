/*
 * Tests the screen with both its tabs as part of the app, on a simulated phone with its own store
 * and server. Most tests put bookings in the store or log a sample customer in, set the faults of
 * the server, open the tab, and then check what is drawn, stored or sent. Faults stay until they
 * are changed again, so a test that needs a recovery clears them itself. The order matters in many
 * places: spies must be there before the screen registers its listeners, and a load must have
 * ended before the next step relies on it.
 */
import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { Provider } from 'react-redux';

import { initialiseTracking, PAST_BOOKINGS_SCREEN, UPCOMING_BOOKINGS_SCREEN } from '@/analytics';
import {
  BookingDetailsScreen,
  BookingMagnetScreen,
  YourBookingsScreen,
} from '@/core/navigation/names';
import { mergeOptions } from '@/core/navigation/navigator';
import { getTabs, TAB_BOOK, TAB_YOUR_BOOKINGS } from '@/core/navigation/tabs';
import { setLocale } from '@/core/store/actions/setLocale';
import { noteReturn } from '@/data/bookings/requests';
import { addManualBooking } from '@/data/bookings/slice';
import { BookingsLoadStatus, SearchType } from '@/data/bookings/state';
import { refetchCustomer } from '@/data/customer/refetchCustomer';
import { logIn } from '@/data/identity';
import { i18n } from '@/localisation';
import { network } from '@/platform/network';
import { untilPainted } from '@/platform/quietMoment';

import { isRecord } from '../../../../simulator/exchange';
import { sampleBookings } from '../../../../simulator/samples/bookings';
import { SAMPLE_PASSWORD, sampleCustomers } from '../../../../simulator/samples/customers';
import { aPhone } from '../../../../tests/aPhone';
import { useBookingsPage } from './useBookingsPage';

const phone = aPhone();
beforeAll(() => initialiseTracking());

/**
 * Stores a sample as if it had been added by hand. The PNR is the reference of the sample, which
 * is why the tests look for cards such as NWTC42.
 */
const add = (name: keyof typeof sampleBookings) => {
  const details = sampleBookings[name]();
  phone.store.dispatch(
    addManualBooking({ pnr: details.reference, lastName: 'Whitcombe', details }),
  );
};

/**
 * Switches the tab through the navigator, as the app does. The async act lets the updates that
 * follow settle before the test goes on.
 */
const selectTab = (currentTabIndex: number) =>
  act(async () => mergeOptions(YourBookingsScreen, { bottomTabs: { currentTabIndex } }));

/**
 * The app first shows its tabs and only then selects this one, so whatever the first tab loads may
 * already be under way.
 */
async function openTab() {
  await phone.show(getTabs());
  await selectTab(TAB_YOUR_BOOKINGS);
}

/** Ignores views sent before `start`, which may arrive late from an earlier test. */
const getViewsSince = async (start: number) => {
  const records = (await phone.server.getRecords()).filter(({ at }) => at >= start);
  // Records of another shape become false here, and the filter drops them with the views of other
  // screens.
  return records
    .map(({ data }) => isRecord(data) && data.screen_name)
    .filter(path => path === UPCOMING_BOOKINGS_SCREEN || path === PAST_BOOKINGS_SCREEN);
};

test('a card opens its booking', async () => {
  add('oneWay');
  await openTab();
  fireEvent.press(screen.getByTestId('upcomingBooking-NWTC42'));

  // Opening the details is asynchronous, so the newest screen is checked until it matches.
  await waitFor(() =>
    expect(phone.shown.at(-1)).toMatchObject({
      componentName: BookingDetailsScreen,
      passProps: { pnr: 'NWTC42', searchType: SearchType.UPCOMING_BOOKINGS },
    }),
  );
});

test('a booking without trains has no card, but the others do', async () => {
  add('hotelOnly');
  add('return');
  await openTab();
  expect(screen.queryByTestId('upcomingBooking-HTLN05')).toBeNull();
  // Guards the check before it, which would also pass if no list had been drawn at all.
  expect(screen.getByTestId('upcomingBooking-RTNP61')).toBeTruthy();
});

test('a guest without bookings can book a journey, and returns to the same page', async () => {
  await openTab();
  fireEvent.press(screen.getByTestId('button-action-book-journey'));
  // The button switches the tab instead of pushing a screen, and the newly shown screen is
  // recorded all the same.
  await waitFor(() => expect(phone.shown.at(-1)?.componentName).toBe(BookingMagnetScreen));
  await selectTab(TAB_YOUR_BOOKINGS);
  await waitFor(() => expect(phone.shown.at(-1)?.componentName).toBe(YourBookingsScreen));
});

test('a failed load shows a message, and the stored bookings stay', async () => {
  add('oneWay');
  // Set before the tab opens, so that its first load already fails.
  await phone.server.change({ faults: [{ service: 'gateway', kind: 'drop' }] });
  await openTab();
  await screen.findByText('Failed to update, please try again');
  expect(screen.getByTestId('upcomingBooking-NWTC42')).toBeTruthy();
});

test('a failure on another tab isn’t told later, when the bookings have been loaded', async () => {
  const getStatus = () => phone.store.getState().bookingsVireo.upcoming.status;
  add('oneWay');
  await phone.server.change({ faults: [{ service: 'gateway', kind: 'drop' }] });
  await phone.show(getTabs());
  // The failure has to be over before the tab is opened. Otherwise it could happen on the open
  // tab, where a message is expected.
  await waitFor(() => expect(getStatus()).toBe(BookingsLoadStatus.ERROR));
  await phone.server.change({ faults: [] });
  await selectTab(TAB_YOUR_BOOKINGS);
  // Waits for the new load to succeed, since a missing message proves nothing before that.
  await waitFor(() => expect(getStatus()).toBe(BookingsLoadStatus.NONE));
  expect(screen.queryByText('Failed to update, please try again')).toBeNull();
});

describe('whoever comes back to the app', () => {
  const getStored = () => phone.store.getState().bookingsVireo.upcoming;
  let listen: jest.SpyInstance<unknown, Parameters<typeof AppState.addEventListener>>;
  beforeEach(() => {
    // Spied on before each test opens the screen, so that the listeners it registers are recorded.
    listen = jest.spyOn(AppState, 'addEventListener');
  });

  async function comeBack() {
    noteReturn();
    // Plays both states to each recorded listener, in the order in which a phone reports leaving
    // and returning.
    for (const state of ['background', 'active'] as const)
      await act(async () => listen.mock.calls.forEach(([, tell]) => tell(state)));
  }

  /** Not the next trip, which the home tab refreshes too. */
  function keepOldReturn() {
    // The made-up locale marks the stored copy as old. A load replaces it with the one from the
    // server, which shows that this booking was really fetched.
    const details = { ...sampleBookings.return(), locale: 'old' };
    phone.store.dispatch(addManualBooking({ pnr: 'RTNP61', lastName: 'Whitcombe', details }));
  }

  const seeNewReturn = () =>
    waitFor(() => {
      expect(getStored().bookings.RTNP61?.details?.locale).toBe('uk-en');
      // The booking may be replaced before the load has ended. Without this check, the next fault
      // could still hit the same load.
      expect(getStored().status).toBe(BookingsLoadStatus.NONE);
    });

  test('finds the open list up to date, and hears nothing if that fails', async () => {
    add('oneWay');
    keepOldReturn();
    await openTab();
    // The load at opening must succeed first, so that the later error can only come from the
    // return.
    await seeNewReturn();
    await phone.server.change({ faults: [{ service: 'gateway', kind: 'drop' }] });
    await comeBack();
    await waitFor(() => expect(getStored().status).toBe(BookingsLoadStatus.ERROR));
    // The status is ERROR, yet nothing is said, because the traveller didn't ask for this load.
    expect(screen.queryByText('Failed to update, please try again')).toBeNull();

    await phone.server.change({ faults: [] });
    // Makes the booking old again, or the check after the second return would pass without any
    // load.
    keepOldReturn();
    await comeBack();
    await seeNewReturn();
  });

  test('still finds no past bookings, since an empty list isn’t asked for again', async () => {
    await logIn({ email: sampleCustomers.oneTrip.email, password: SAMPLE_PASSWORD });
    await refetchCustomer();
    // Uses the hook without the screen, so that its isLoading can be read directly.
    const { result } = renderHook(
      () => useBookingsPage(SearchType.PAST_BOOKINGS, { activeTab: true }),
      { wrapper: ({ children }) => <Provider store={phone.store}>{children}</Provider> },
    );
    // Before the request is sent, isLoading may be false as well, and the next check would pass
    // too early.
    await waitFor(async () =>
      expect(await phone.server.getRequests()).toContain('identityBookings'),
    );
    await waitFor(() => expect(result.current.isLoading).toBe(false));
    await comeBack();
    // Read right after the return, without waiting: a new load would show as isLoading here.
    expect(result.current).toMatchObject({ isEmpty: true, isLoading: false });
  });

  test('hears nothing of what was asked before', async () => {
    add('oneWay');
    // Holds the answer back, so that the load from the opening is still unfinished when the app
    // comes back.
    await phone.server.change({ faults: [{ operation: 'bookingLogin', kind: 'hold' }] });
    await openTab();
    await phone.server.waitForHeld();
    await phone.server.change({ faults: [{ service: 'gateway', kind: 'drop' }] });
    // Starts to listen only now, so that texts looked up while the screen was opening don't count.
    const say = jest.spyOn(i18n, 't');
    await comeBack();
    await waitFor(() => expect(getStored().status).toBe(BookingsLoadStatus.ERROR));
    // A message might be drawn only after the status has changed, so the screen gets the time to
    // do so.
    await act(untilPainted);
    expect(say).not.toHaveBeenCalledWith('common.feedback.failedUpdate');
    say.mockRestore();
    // Releases the held request, so that it doesn't hang on into the next test.
    await phone.server.letGo();
  });
});

// The first value of each row only fills the title, the second is the operation that fails. Either
// failure has to end in the same view.
test.each([
  ['the list', 'identityBookings'],
  ['the bookings', 'bookingLogin'],
])('if %s can’t be loaded, both pages say so once, and can try again', async (_, operation) => {
  await phone.server.change({ faults: [{ operation, kind: 'drop' }] });
  await logIn({ email: sampleCustomers.tier1.email, password: SAMPLE_PASSWORD });
  await refetchCustomer();
  await openTab();
  await screen.findByRole('button', { name: 'Retry' });
  // The retry view takes the place of the whole list, and so of its footer too.
  expect(screen.queryByText('Load more')).toBeNull();

  fireEvent.press(screen.getByRole('tab', { name: 'Past' }));
  await waitFor(() => {
    // Only the upcoming page has this link. Once it is gone, the button found next belongs to the
    // past page.
    expect(screen.queryByText('Enter a booking reference')).toBeNull();
    expect(screen.getByRole('button', { name: 'Retry' })).toBeTruthy();
  });
  // Also searches the page that isn't selected, where a second message would otherwise go
  // unnoticed.
  const onBothPages = { includeHiddenElements: true };
  expect(screen.queryByText('Failed to update, please try again', onBothPages)).toBeNull();
  await phone.server.change({ faults: [] });
  // Runs again until the card is there, so the button is pressed at each attempt that still finds
  // one.
  await waitFor(() => {
    // Another load may still have been under way, and bring the button back.
    for (const retry of screen.queryAllByRole('button', { name: 'Retry' })) fireEvent.press(retry);
    expect(screen.getByTestId('pastBooking-PST001')).toBeTruthy();
  });
});

test('a list that failed comes back with "Load more" when the network returns', async () => {
  // Has to come before the tab opens, as the handlers registered by then are called by hand below.
  const onChange = jest.spyOn(network, 'onChange');
  await phone.server.change({ faults: [{ operation: 'identityBookings', kind: 'drop' }] });
  await logIn({ email: sampleCustomers.tier1.email, password: SAMPLE_PASSWORD });
  await refetchCustomer();
  await openTab();
  await screen.findByRole('button', { name: 'Retry' });

  // Clearing the fault changes nothing on the screen by itself. The button isn't pressed in this
  // test, so only the network handlers can bring the list back.
  await phone.server.change({ faults: [] });
  await waitFor(() => {
    // A load that was still under way may fail after the first return.
    if (screen.queryByText('Retry')) for (const [tell] of onChange.mock.calls) tell(false);
    expect(screen.getByText('Load more')).toBeTruthy();
  });
});

test('the selected page sends a view each time it appears; on iPhones the first also when it is mounted', async () => {
  // Taken before the tab opens, so that its first views count and those of earlier tests don't.
  const start = Date.now();
  // Compares the whole list in its order, so a view too many fails just like a missing one.
  const expectViews = (...views: string[]) =>
    waitFor(async () => expect(await getViewsSince(start)).toEqual(views));
  const [upcoming, past] = [UPCOMING_BOOKINGS_SCREEN, PAST_BOOKINGS_SCREEN];

  await openTab();
  // Two views for one opening: one from mounting, one from appearing.
  await expectViews(upcoming, upcoming);
  fireEvent.press(screen.getByRole('tab', { name: 'Past' }));
  await expectViews(upcoming, upcoming, past);
  await selectTab(TAB_BOOK);
  await selectTab(TAB_YOUR_BOOKINGS);
  // Leaving and returning adds one view, that of the page which was still selected.
  await expectViews(upcoming, upcoming, past, past);
});

test('another market renames the pages, and the selected one stays', async () => {
  await openTab();
  // The past page isn't the one that opens first, so a fall back to the first page would be
  // noticed.
  fireEvent.press(screen.getByRole('tab', { name: 'Past' }));
  await act(async () => phone.store.dispatch(setLocale('de-de')));
  // The tab is found by its new name and must be selected, which checks the renaming and the
  // selection at once.
  expect(screen.getByRole('tab', { name: 'Vergangene', selected: true })).toBeTruthy();
  expect(screen.getByRole('tab', { name: 'Kommende' })).toBeTruthy();
});
