/*
 * Tests the hotels of a booking with a real store and Apollo client against a local test server.
 * The server is shared and starts anew before each test, while the links are mocked so that their
 * calls can be checked. Most records vary one sample stay, and a hotel is opened through the test
 * ID of its card.
 */
import { ApolloProvider } from '@apollo/client/react';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { bindStore } from '@/core/store/access';
import { setLocale } from '@/core/store/actions/setLocale';
import { createStore } from '@/core/store/store';
import type { BookingHotel } from '@/data/bookings/state';
import { createApolloClient } from '@/data/clients/createApolloClient';
import { links } from '@/platform/links';
import { network } from '@/platform/network';

import { Hotels } from '.';
import { aHotelStay } from '../../../../simulator/samples/aHotelStay';
import { serveTests } from '../../../../simulator/testServer';
import type { TestServer } from '../../../../simulator/testServer';

jest.mock('@/platform/links');
jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);

let server: TestServer;
beforeAll(async () => {
  server = await serveTests();
});
afterAll(() => server.close());

beforeEach(async () => {
  jest.mocked(links.canOpen).mockResolvedValue(true);
  // The last test compares the complete list of requests, so those of earlier tests must be gone.
  await server.beginAnew();
});

/**
 * The date and length are fixed because the tests expect exact days.
 */
const stay = { ...aHotelStay(0), checkInDate: '2024-06-03', numberOfNights: 2 };

function draw(hotels: BookingHotel[]) {
  const store = createStore();
  bindStore(store);
  store.dispatch(setLocale('uk-en'));
  render(
    <ApolloProvider client={createApolloClient()}>
      <Provider store={store}>
        <Hotels hotels={hotels} />
      </Provider>
    </ApolloProvider>,
  );
}

const open = (id: string) => fireEvent.press(screen.getByTestId(`hotelDetailsCard-${id}`));

test('a stay shows the booking’s details and the guests’ ratings', async () => {
  draw([stay]);
  open('30418');
  // Waits for the loader to give way to the page, after which the other texts can be read at once.
  expect(await screen.findByText(/Very good/)).toBeTruthy();
  expect(screen.getAllByTestId('icon-star')).toHaveLength(3);
  expect(screen.getByText('Mon 3 Jun 2024 - Wed 5 Jun 2024')).toBeTruthy();
  // By default the query collapses white space, which would hide the line break. This normaliser
  // keeps the text as it is, to prove that the backslash and "n" were replaced.
  expect(
    screen.getByText(/near the canal\.\nBreakfast/, { normalizer: text => text }),
  ).toBeTruthy();

  // The link opens after awaited steps, so the asynchronous `act` lets them finish before the
  // calls are compared.
  await act(async () => fireEvent.press(screen.getByTestId('callHotel')));
  await act(async () => fireEvent.press(screen.getByTestId('corvantaMap')));
  expect(jest.mocked(links.open).mock.calls).toEqual([
    ['telprompt:+33199001234'],
    ['maps:0,0?q=Hôtel des Lampions@48.8767,2.3561'],
  ]);
});

test('a hotel without a rating still shows its stay, and its rating when the network is back', async () => {
  // Must come before drawing, or the listeners registered then wouldn't be recorded.
  const followNetwork = jest.spyOn(network, 'onChange');
  // Calls the recorded listeners directly. The list is read anew on each use, so later ones are
  // included.
  const change = () => act(async () => followNetwork.mock.calls.forEach(([tell]) => tell(false)));
  // The fault is limited to two answers, so a later request can succeed.
  await server.change({ faults: [{ kind: 'answer', answer: { status: 500 }, times: 2 }] });
  draw([stay]);
  open('30418');
  expect(await screen.findByText('No reviews yet')).toBeTruthy();
  await change();
  expect(screen.getByText('HB-4471902')).toBeTruthy();
  // Signals a change on each attempt, as a single one may not be enough to get past the failures.
  await waitFor(async () => {
    await change();
    expect(screen.getByText(/Very good/)).toBeTruthy();
  });
});

test('incomplete records: no card without a hotel, no directions without a position', () => {
  const hotelInfo = stay.hotelInfo && { ...stay.hotelInfo, location: null };
  draw([{ ...stay, hotelInfo: null }, stay, { ...stay, hotelId: null, hotelInfo }]);
  expect(screen.getAllByTestId(/^hotelDetailsCard/)).toHaveLength(2);

  // The record without hotel information is filtered out before positions are counted. The last of
  // the three is therefore at position 1, which stands in for its missing ID.
  open('hotel-1');
  // `queryByTestId` returns null for a missing element, where `getByTestId` would throw.
  expect(screen.queryByTestId('corvantaMap')).toBeNull();
  expect(screen.getByTestId('button-action-openMap')).toBeDisabled();
  expect(screen.getByTestId('button-action-hotelInfo')).toBeDisabled();
});

test('a stay of unknown length shows only its first day', async () => {
  draw([{ ...stay, numberOfNights: null }]);
  open('30418');
  expect(await screen.findByText('Mon 3 Jun 2024')).toBeTruthy();
});

test('requests the ratings of all hotels when the list is shown', async () => {
  // No card is pressed, so drawing the list must be what sends the requests. The IDs differ
  // because Apollo merges identical queries that are under way together.
  draw([stay, { ...stay, hotelId: '7' }]);
  await waitFor(async () => expect(await server.getRequests()).toEqual(['hotel', 'hotel']));
});
