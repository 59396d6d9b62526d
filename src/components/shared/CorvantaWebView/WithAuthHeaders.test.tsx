/*
 * Checks which of several overlapping token readings a wrapped screen ends up with, and when the
 * screen is mounted anew. The mocked token service leaves each request open, and the test answers
 * them by number in an order of its choosing. The page prints its access token and a mount number,
 * so one line of text shows both whose headers it holds and whether it was reopened. The steps
 * build on each other: each store change adds one reading, so the numbers passed to the answers
 * depend on all changes before them.
 */
import { act, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Provider } from 'react-redux';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { storeCid } from '@/core/store/slices/app/actions';
import { createStore } from '@/core/store/store';
import { updateUser } from '@/data/customer/actions';
import { getSessionTokens } from '@/data/identity';

import { WithAuthHeaders } from '.';
import { sampleCustomers } from '../../../../simulator/samples/customers';

jest.mock('@/data/identity');

type Tokens = Awaited<ReturnType<typeof getSessionTokens>>;

const tokensOf = (accessToken: string): Tokens => ({ accessToken, idToken: '', refreshToken: '' });

let openings = 0;

/** Shows whose page it is, and how often it was mounted. */
const Page = WithAuthHeaders<{ title: string }>(({ title, headers }) => {
  // A state initialiser runs once per mount, so the number stays the same through rerenders and
  // rises only when a changed key mounts the page anew.
  const [opening] = useState(() => (openings += 1));
  return (
    <CorvantaText>
      {`${title} of ${headers.access_token ?? 'a visitor'}, opening ${opening}`}
    </CorvantaText>
  );
});

test('a page is reopened for another customer, and the later of two responses counts', async () => {
  // Holds the resolver of each reading in the order of the calls, so that a later one can be
  // answered first.
  const answers: ((tokens: Tokens) => void)[] = [];
  jest.mocked(getSessionTokens).mockImplementation(() => new Promise(tell => answers.push(tell)));
  // Without tokens the reading resolves to undefined, which stands for a visitor. The async act
  // lets the promise chain and the state update finish before the next expectation.
  const answer = (reading: number, tokens?: Tokens) => act(async () => answers[reading]?.(tokens));

  const store = createStore();
  render(
    <Provider store={store}>
      <Page title="Seats" />
    </Provider>,
  );
  // Until the first reading is answered there are no headers, so the loader stands in for the
  // page.
  expect(screen.getByRole('progressbar')).toBeOnTheScreen();

  await answer(0);
  expect(screen.getByText('Seats of a visitor, opening 1')).toBeOnTheScreen();

  act(() => {
    store.dispatch(updateUser({ data: sampleCustomers.tier1 }));
  });
  // Kept apart from the customer's update, so that the effect runs after each of them and starts
  // readings 1 and 2.
  act(() => {
    store.dispatch(storeCid('MOB-2'));
  });
  await answer(2, tokensOf('Nora'));
  // The cleanup of the effect has already marked this reading as outdated, so its tokens are
  // dropped although they arrive last.
  await answer(1, tokensOf('an older session'));
  expect(screen.getByText('Seats of Nora, opening 2')).toBeOnTheScreen();

  // The customer opens another tab while paying: the record is fetched again, and the token
  // renewed.
  act(() => {
    // A new account object with the same customer id starts reading 3, but the headers already in
    // use are kept.
    store.dispatch(updateUser({ data: { ...sampleCustomers.tier1, phoneNumber: '1' } }));
  });
  await answer(3, tokensOf('Nora, renewed'));
  expect(screen.getByText('Seats of Nora, opening 2')).toBeOnTheScreen();

  act(() => {
    store.dispatch(updateUser({ data: sampleCustomers.tier2 }));
  });
  // The customer id differs, so even an answer without tokens replaces the headers and remounts
  // the page.
  await answer(4);
  expect(screen.getByText('Seats of a visitor, opening 3')).toBeOnTheScreen();

  // His session couldn't be renewed at first, and he may have paid meanwhile.
  act(() => {
    store.dispatch(updateUser({ data: { ...sampleCustomers.tier2, phoneNumber: '1' } }));
  });
  await answer(5, tokensOf('Tomas'));
  expect(screen.getByText('Seats of a visitor, opening 3')).toBeOnTheScreen();
});
