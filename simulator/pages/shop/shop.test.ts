/*
 * Walks through the shop from search to booking by handing hand-made questions straight to
 * `operatorPages`. Each accepted form answers with the address of the following step in `next`, so
 * a test chains search, travellers and payment by passing that address on. Orders and bookings are
 * kept in `world`, which is replaced before each test, and the assertions read the bookings from
 * there.
 */
import { makeBookings } from '../../bookings';
import type { Question } from '../../exchange';
import { getFreeTrains } from '../../timetable';
import { World } from '../../world';
import { operatorPages } from '../operator';
import type { FormAnswer } from '../operator/formAnswer';

/**
 * A Friday, which the fare finder test expects in its text.
 */
const DAY = '2026-07-10';
const trip = { origin: '7015400', destination: '8727100', date: DAY };

let world: World;

beforeEach(() => {
  world = new World();
  // The offset is the distance from the real clock to 1 July 2026, so DAY stays nine days ahead
  // whenever the tests run.
  world.change({ clockOffset: Date.parse('2026-07-01T08:00:00Z') - Date.now() });
});

async function ask(method: string, address: string, form = {}): Promise<string> {
  // The host only makes a relative address parseable. The leading slash goes because the pages
  // compare paths without it.
  const { pathname, searchParams } = new URL(address, 'https://www.corvanta.example');
  const question: Question = {
    method,
    path: pathname.slice(1),
    query: searchParams,
    headers: {},
    body: new URLSearchParams(form).toString(),
  };
  return String((await operatorPages(question, world)).body);
}

const send = async (address: string, form?: object) =>
  JSON.parse(await ask('POST', address, form)) as FormAnswer;

const search = (party: string, more = '') =>
  `/uk-en/search?&origin=${trip.origin}&destination=${trip.destination}${party}&outbound=${DAY}${more}`;

async function chooseFirstTrain(address: string) {
  // The form names a train by its departure time, the same value that the radio button carries.
  const [train] = getFreeTrains(trip, world);
  return (await send(address, { outbound: train?.departsAt })).next ?? '';
}

const byName = (firstName: string) => ({ firstName, lastName: 'Marwell', email: 'p@example.com' });

test('a refused card buys nothing, and a paid journey is only booked once', async () => {
  const count = () => world.part(makeBookings).size;
  // Counts are compared with this one, so bookings that the world starts with don't matter.
  const before = count();
  const travellers = await chooseFirstTrain(search('&adult=1'));
  expect(await send(travellers, { ...byName(''), email: '' })).toHaveProperty('problem');
  const { next: payment = '' } = await send(travellers, byName('Priya'));

  expect(await send(payment, { card: '4000 0000 0000 0002' })).toHaveProperty('problem');
  expect(count()).toBe(before);
  const first = await send(payment, { card: '4242 4242 4242 4242' });
  // Sending the same payment again must give the first answer and leave the count at one more than
  // before.
  expect(await send(payment, { card: '4242 4242 4242 4242' })).toEqual(first);
  expect(count()).toBe(before + 1);

  const { booking, owner } = [...world.part(makeBookings).values()].at(-1) ?? {};
  expect(owner).toBeNull();
  expect(booking).toMatchObject({
    customer: { lastName: 'Marwell', email: 'p@example.com' },
    outbound: [{ timing: { departureDate: DAY, departs: '07:01' } }],
  });
  expect(await ask('GET', first.next ?? '')).toContain(booking?.reference);
});

// Each case lists the expected disability type per passenger and the number of full fares in the
// total: two for the adult with a companion, none for the pass holder.
test.each([
  ['&adult=1&companion=1', '&bookingType=wheelchair&wheelchair=manual', ['WC', 'COMP'], 2],
  ['&adult=1', '&bookingType=subscription', ['NH'], 0],
])('a search for %s%s ends in a matching booking', async (party, more, needs, places) => {
  const travellers = await chooseFirstTrain(search(party, more));
  // Pairs instead of an object, because `firstName` and `lastName` repeat for each traveller. The
  // slice drops the email, which is sent once.
  const names = new URLSearchParams([
    ...needs.flatMap(() => Object.entries(byName('Priya')).slice(0, 2)),
    ['email', 'p@example.com'],
  ]);
  const { next = '' } = await send(travellers, names);
  await send(next, { card: '4242424242424242' });

  const { booking } = [...world.part(makeBookings).values()].at(-1) ?? {};
  expect(booking?.passengers?.map(({ disabilityType }) => disabilityType)).toEqual(needs);
  const [train] = getFreeTrains(trip, world);
  expect(booking?.totalPriceWithCurrency).toBe(places * (train?.price ?? 0));
});

test('without a free train the traveller returns to the form', async () => {
  // Back to the real time, for which a day in 2020 is over and has no free trains.
  world.change({ clockOffset: 0 });
  const over = search('&adult=1').replace(DAY, '2020-01-02');
  expect(await ask('GET', over)).toContain('Change your search');
  expect(await send(over)).toMatchObject({ messages: [{ type: 'TRAIN_SEARCH_ERROR' }] });
});

test('the fare finder starts a search for the chosen day, at the shop’s price', async () => {
  const cheapest = Math.min(...getFreeTrains(trip, world).map(({ price }) => price));
  expect(await ask('GET', '/uk-en/find-lowest-fares')).toMatch(
    new RegExp(`Fri 10 Jul, from £${cheapest}`),
  );
  expect(await send('/uk-en/find-lowest-fares', { adult: '2', outbound: DAY })).toEqual({
    messages: [
      {
        type: 'LFF_SEARCH',
        data: { origin: trip.origin, destination: trip.destination, adult: '2', outbound: DAY },
      },
    ],
  });
});
