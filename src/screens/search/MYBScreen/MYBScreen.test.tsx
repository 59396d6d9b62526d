/*
 * Runs the booking page against a simulated server with a real store and Apollo client, and checks
 * what happens when the page posts a message. Spies replace the navigation and write each step
 * into a shared list, together with the state of the stored booking and ticket at that moment. The
 * list thus shows whether a step came before or after the reload. Each test starts from a booking
 * and tickets marked 'old', so that renewed ones can be told apart.
 */
import { ApolloProvider } from '@apollo/client/react';
import { render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { DEEPLINK_DASHBOARD } from '@/config/manageBookingPages';
import * as navigator from '@/core/navigation/navigator';
import { bindStore } from '@/core/store/access';
import { createStore } from '@/core/store/store';
import { addManualBooking, addTicketsToBooking } from '@/data/bookings/slice';
import { createApolloClient } from '@/data/clients/createApolloClient';
import { POST_MESSAGE_TYPES } from '@/data/webMessages/types';
import { cookies } from '@/platform/cookies';
import type { WebViewProps } from '@/platform/webView/contract';

import { MYBScreen } from '.';
import { sampleBookings } from '../../../../simulator/samples/bookings';
import { drawTickets } from '../../../../simulator/samples/tickets';
import { serveTests } from '../../../../simulator/testServer';
import type { TestServer } from '../../../../simulator/testServer';

// The spread copies the real module into a plain object, whose functions jest.spyOn can replace
// one by one.
jest.mock('@/core/navigation/navigator', () => ({
  __esModule: true,
  ...jest.requireActual('@/core/navigation/navigator'),
}));

const SITE = new URL(DEEPLINK_DASHBOARD).origin;
const { changeSeatsSuccess, cancellationSuccess, exchangeSuccess, mealChanged, etapSuccess } =
  POST_MESSAGE_TYPES;

let server: TestServer;
let store: ReturnType<typeof createStore>;
/** What the traveller would notice, in order. */
let happened: string[];

beforeAll(async () => {
  server = await serveTests();
});
afterAll(() => server.close());

const findStored = () => store.getState().bookingsVireo.upcoming.bookings.NWTC42?.details;

/**
 * Reads the store when the event happens, so a step before the reload gives "closed: old booking,
 * old ticket". Whatever lacks the link 'old' counts as new, even if there are no tickets.
 */
const note = (event: string) => {
  const { locale, tickets } = findStored() ?? {};
  const isOld = tickets?.[0]?.pdfLink === 'old';
  happened.push(`${event}: ${locale} booking, ${isOld ? 'old' : 'new'} ticket`);
};

beforeEach(async () => {
  await server.beginAnew();
  store = createStore();
  // followPageMessage dispatches outside React, through the store bound here. Without this it
  // wouldn't act on the store that the test reads.
  bindStore(store);
  happened = [];

  // The service has this booking in another market by now.
  const details = { ...sampleBookings.oneWay(), locale: 'old' };
  store.dispatch(addManualBooking({ pnr: 'NWTC42', lastName: 'Whitcombe', details }));
  const tickets = (await drawTickets(details)).map(ticket => ({ ...ticket, pdfLink: 'old' }));
  store.dispatch(addTicketsToBooking({ pnr: 'NWTC42', tickets }));

  // The page counts as open as long as something is rendered; after unmounting, toJSON gives null.
  jest.spyOn(navigator, 'isOpen').mockImplementation(() => screen.toJSON() !== null);
  // The note comes before the unmounting, so it shows the store as it was when the closing began.
  jest.spyOn(navigator, 'pop').mockImplementation(async () => {
    note('closed');
    screen.unmount();
  });
  jest.spyOn(navigator, 'push').mockImplementation(async (place, { name }) => {
    note(`${name} on ${place}`);
  });
  jest.spyOn(navigator, 'mergeOptions').mockImplementation((_, { bottomTabs }) => {
    note(`tab ${bottomTabs?.currentTabIndex}`);
  });
});
// Puts the real functions back, so that each test spies on them afresh and no calls carry over.
afterEach(() => jest.restoreAllMocks());

function open({ pnr = 'NWTC42' } = {}) {
  render(
    <ApolloProvider client={createApolloClient()}>
      <Provider store={store}>
        <MYBScreen
          componentId="page"
          url={`${SITE}/seats`}
          pnr={pnr}
          lastName="Whitcombe"
          handlePostMessage={type => note(`told ${type}`)}
        />
      </Provider>
    </ApolloProvider>,
  );
}

/**
 * Waits for the web view, since a loader is shown until the cookies are ready. Then it calls the
 * handler directly, as no real page runs here.
 */
async function post(data: string) {
  const { onMessage } = (await screen.findByTestId('webview')).props as WebViewProps;
  onMessage({ nativeEvent: { data, url: SITE } });
}

/**
 * The record named 'start' is left out, so that the tests count only what was reported.
 */
const getReports = async () =>
  (await server.getRecords())
    .filter(({ service, name }) => service === 'crashReports' && name !== 'start')
    .map(({ name }) => name);

// The two entries prove the order: the page closes while the store is still old, and the opener is
// told only when both booking and ticket are new.
test.each([changeSeatsSuccess, cancellationSuccess, exchangeSuccess, 'BOOKING_CONFIRMATION'])(
  '%s closes the page, and the screen below gets the new booking with its new ticket',
  async type => {
    open();
    await post(JSON.stringify({ type }));
    await waitFor(() => expect(happened).toHaveLength(2));
    expect(happened).toEqual([
      'closed: old booking, old ticket',
      `told ${type}: uk-en booking, new ticket`,
    ]);
  },
);

test('if the new tickets can’t be loaded after a change, the old ones stay', async () => {
  // Only the ticket request fails, so the booking itself is still renewed. It stays marked as
  // outdated because its tickets are the old ones.
  await server.change({ faults: [{ kind: 'drop', operation: 'getTickets' }] });
  open();
  await post(JSON.stringify({ type: changeSeatsSuccess }));
  await waitFor(() => expect(happened).toHaveLength(2));
  expect(happened[1]).toBe(`told ${changeSeatsSuccess}: uk-en booking, old ticket`);
  expect(store.getState().bookingsVireo.upcoming.bookings.NWTC42?.isOutdated).toBe(true);
});

test('if the traveller leaves before the page says anything, the booking is loaded again', async () => {
  open();
  await screen.findByTestId('webview');
  // Nothing was posted, so the reload can only come from leaving the page.
  screen.unmount();
  await waitFor(() => expect(findStored()?.locale).toBe('uk-en'));
});

test('a change of meals keeps the tickets', async () => {
  open();
  // This type is followed with keepsTickets, so removeTicketsFromBooking isn't dispatched and the
  // old link remains.
  await post(JSON.stringify({ type: mealChanged }));
  await waitFor(() => expect(happened).toHaveLength(2));
  expect(happened[1]).toBe(`told ${mealChanged}: uk-en booking, old ticket`);
});

test('tickets that are ready open on the bookings tab, and only once if the page reports them twice', async () => {
  open();
  await post(JSON.stringify({ type: etapSuccess }));
  await post(JSON.stringify({ type: etapSuccess }));
  await waitFor(() => expect(happened).toHaveLength(3));
  // Unlike after a change, the booking is reloaded before the page closes, so even the first entry
  // says uk-en. The tab is switched while the page is still there.
  expect(happened).toEqual([
    'tab 2: uk-en booking, old ticket',
    'closed: uk-en booking, old ticket',
    'TicketsScreen on YourBookingsScreen: uk-en booking, old ticket',
  ]);
});

test('tickets that are ready don’t open if the traveller has left the page meanwhile', async () => {
  open();
  await post(JSON.stringify({ type: etapSuccess }));
  screen.unmount();
  // An empty list straight after unmounting would prove nothing, since the reload could still be
  // running. The question whether the page is open marks the point where that is settled.
  await waitFor(() => expect(navigator.isOpen).toHaveBeenCalled());
  expect(findStored()?.locale).toBe('uk-en');
  expect(happened).toEqual([]);
});

test('the page also closes without a network, and the booking stays unchanged', async () => {
  open();
  await screen.findByTestId('webview');
  // The network goes only after the web view has appeared, because opening the page needs an
  // access token from the server.
  await server.change({ offline: true });
  await post(JSON.stringify({ type: mealChanged }));
  await waitFor(() => expect(happened).toHaveLength(2));
  expect(happened[1]).toBe(`told ${mealChanged}: old booking, old ticket`);
});

test('other messages keep the page open, and reports contain nothing private', async () => {
  open();
  await post('');
  await post('{"type":"DATALAYER_TRACKING"}');
  await post('{"type":"CHANGE_OUTBOUND_SEAT_SUCCESS"}');
  await post('Whitcombe, 4242');
  await post('{"type":"IDEAL_PENDING","data":{"surname":"Whitcombe"}}');
  // The first three posts cause no report: the empty text is ignored, and the next two types are
  // known and need no action. The last two give one report each.
  await waitFor(async () => expect(await getReports()).toHaveLength(2));

  expect(happened).toEqual([]);
  const [parsing, unhandled] = await getReports();
  expect(parsing).toBe('MYBScreen parse error: "The text is no message"');
  expect(unhandled).toBe(
    `MYBScreen unhandled post message: ${JSON.stringify('{"type":"IDEAL_PENDING","data":"[removed]"}')}`,
  );
});

test('the page gets the cookies that open its booking, and they are removed when it closes', async () => {
  const set = jest.spyOn(cookies, 'set');
  const removeSession = jest.spyOn(cookies, 'removeSession');
  open();
  await screen.findByTestId('webview');
  expect(set).toHaveBeenCalledWith('https://corvanta.example', [
    {
      name: 'cvBookingLogin',
      domain: '.corvanta.example',
      value: expect.stringMatching(/^{"accessToken":"[\w-]+"}$/),
    },
    { name: '_cvntaMobile', domain: '.corvanta.example', value: 'true' },
  ]);
  // Checked before unmounting, so that the single call below must come from the closing.
  expect(removeSession).not.toHaveBeenCalled();

  screen.unmount();
  await waitFor(() => expect(removeSession).toHaveBeenCalledTimes(1));
});

test('an unknown booking has a way back, and is reported once', async () => {
  open({ pnr: 'NOBODY' });
  // The loader comes first, as the booking is only known to be missing once the server has
  // answered.
  expect(screen.getByRole('progressbar')).toBeTruthy();
  await screen.findByRole('button', { name: 'Go back' });
  await waitFor(async () =>
    expect(await getReports()).toEqual([
      'MYBScreen error on getBookingAccessToken: "The answer holds no booking."',
    ]),
  );
});

test('without a booking there is a way back, and no request', async () => {
  open({ pnr: '' });
  // The button is looked up without waiting, so it must be there from the first render.
  expect(screen.getByRole('button', { name: 'Go back' })).toBeTruthy();
  expect(await server.getRequests()).toEqual([]);
});
