import { makeBookings } from '.';
import { serveCustomerIdentity } from '../customerIdentity';
import { isRecord, readJson } from '../exchange';
import { gateway } from '../gateway';
import { tellPushService } from '../push';
import { sampleCustomers } from '../samples/customers';
import { days } from '../samples/durations';
import type { Service } from '../service';
import { World } from '../world';

const identity = serveCustomerIdentity(() => sampleCustomers.tier1);

async function ask(service: Service, world: World, query: string): Promise<unknown> {
  const { body } = await service(
    {
      method: 'POST',
      path: '',
      query: new URLSearchParams(),
      headers: {},
      body: JSON.stringify({ query }),
    },
    world,
  );
  const answer = readJson(String(body));
  if (!isRecord(answer) || answer.errors) throw new Error(String(body));
  return answer.data;
}

const openBooking = (reference: string, fields: string) =>
  `mutation { bookingLogin(reference: "${reference}", lastName: "Whitcombe") { booking { ${fields} } } }`;

test('a booking is returned in the language that the phone last set, and stored in one', async () => {
  const world = new World();
  const query = openBooking('CHGB27', 'outbound { destination { name } }');
  const arrivingAt = (...names: string[]) => ({
    bookingLogin: { booking: { outbound: names.map(name => ({ destination: { name } })) } },
  });
  expect(await ask(gateway, world, query)).toEqual(
    arrivingAt('Brussels Midi / Zuid', 'Cologne Hbf'),
  );
  tellPushService(world, 'setLocale', { locale: 'de-DE' });
  expect(await ask(gateway, world, query)).toEqual(arrivingAt('Brüssel Midi / Zuid', 'Köln Hbf'));
  tellPushService(world, 'setLocale', { locale: 'nl-BE' });
  expect(await ask(gateway, world, query)).toEqual(arrivingAt('Brussel-Zuid', 'Keulen Hbf'));
});

test('only passengers with complete information get tickets', async () => {
  const query = openBooking('DCMN77', 'tickets(ticketType: MOBILE, channel: MOB) { passengerId }');
  expect(await ask(gateway, new World(), query)).toEqual({
    bookingLogin: { booking: { tickets: [{ passengerId: 'passenger_3' }] } },
  });
});

test('an account lists its own bookings, the next journey first', async () => {
  const world = new World();
  const listed = async (search: string) => {
    const query = `{ identityBookings(bookingSearchType: ${search}, size: 99) { items { reference } } }`;
    const { identityBookings } = (await ask(identity, world, query)) as {
      identityBookings: { items: { reference: string }[] };
    };
    return identityBookings.items.map(({ reference }) => reference);
  };
  const upcoming = await listed('UPCOMING_BOOKINGS');
  expect(upcoming[0]).toBe('NBRD21');
  expect(upcoming.slice(-2)).toEqual(['GRPN99', 'PKGH64']);
  expect(upcoming).not.toContain('WHLC38');
  expect((await listed('PAST_BOOKINGS')).slice(0, 3)).toEqual(['RRVD18', 'PST001', 'PST002']);

  const [, record] =
    [...world.part(makeBookings)].find(([reference]) => reference === 'GRPN99') ?? [];
  if (record) record.owner = null;
  expect(await listed('UPCOMING_BOOKINGS')).not.toContain('GRPN99');
});

test('tickets are scanned once their train has left', async () => {
  const world = new World();
  const query = openBooking(
    'RTNP61',
    'outbound(hideExchanged: true) { products { isCheckedIn } } inbound(hideExchanged: true) { products { isCheckedIn } }',
  );
  const scanned = (outbound: boolean, inbound: boolean) => {
    const train = (isCheckedIn: boolean) => [{ products: [{ isCheckedIn }, { isCheckedIn }] }];
    return { bookingLogin: { booking: { outbound: train(outbound), inbound: train(inbound) } } };
  };
  expect(await ask(gateway, world, query)).toEqual(scanned(false, false));
  world.change({ clockOffset: days(11) });
  expect(await ask(gateway, world, query)).toEqual(scanned(true, false));
});
