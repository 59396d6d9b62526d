/*
 * Tests both clients against a played network, which shows what they send and decides what they
 * receive. Each test starts with a new store that holds a known id, and with a fixed app version,
 * since the expected headers are built from these. Failures are caught as values, so that their
 * type and contents can be compared.
 */
import { dispatch } from '@/core/store/access';
import { storeCid } from '@/core/store/slices/app/actions';
import { createStore } from '@/core/store/store';
import { device } from '@/platform/device';
import { jsonAnswer, playNetwork } from '@/platform/recorder/testNetwork';

import { ApiError, apiClient, createApolloClient, getShortAppVersion, getUserAgent } from '.';
import { HealthDocument } from './documents/gateway.generated';

/**
 * Ignores the abort signal as well, so only a time limit of the client's own can end such a
 * request.
 */
const never = () => new Promise<Response>(() => undefined);

/** Aborts like the real network when the caller does. */
const neverUnlessAborted = ({ init }: { init?: RequestInit }) =>
  new Promise<Response>((_, reject) =>
    init?.signal?.addEventListener('abort', () => reject(new Error('Aborted'))),
  );

// The id must be stored after the store is created, because a new store would not contain it.
beforeEach(() => {
  createStore();
  dispatch(storeCid('MOB-abcde-fghij'));
  jest.spyOn(device, 'getAppVersion').mockResolvedValue('10.2.1 (87)');
});

afterEach(() => jest.useRealTimers());

// The last version has only two numbers, so the pattern for three doesn't match and it comes back
// whole.
test.each([
  ['10.2.1 (87)', '10.2.1'],
  ['10.2.1-beta', '10.2.1'],
  ['10.2', '10.2'],
])('version %s is sent as %s', async (version, short) => {
  jest.spyOn(device, 'getAppVersion').mockResolvedValue(version);
  expect(await getShortAppVersion()).toBe(short);
});

test('the user agent names the app and the system, even without a version', async () => {
  expect(await getUserAgent()).toMatch(/^corvantaApp\/10\.2\.1 ios\/\S+$/);
  // A version that can't be read must cost only the part after the slash, not the whole request.
  jest.spyOn(device, 'getAppVersion').mockRejectedValue(new Error('No module'));
  expect(await getUserAgent()).toMatch(/^corvantaApp ios\/\S+$/);
});

describe('the REST client', () => {
  test('names the app in every request and keeps the caller’s other headers', async () => {
    // The parameter is declared although it isn't used, so that the recorded calls have a type.
    const asked = jest.fn((_request: { address: string; init?: RequestInit }) =>
      jsonAnswer({ saved: true }),
    );
    playNetwork(asked);

    // Two of these names collide with the client's own, one of them in lower case, and must lose.
    // The third must survive.
    const headers = { 'x-channel': 'MOBILE', 'user-agent': 'mine', cid: 'mine' };
    const { data } = await apiClient.post('https://rest.test/x', { pnr: 'ABC123' }, { headers });

    const [{ init } = {}] = asked.mock.calls[0] ?? [];
    expect(data).toEqual({ saved: true });
    expect(init?.body).toBe('{"pnr":"ABC123"}');
    // `Headers` lists its names in lower case, hence `user-agent` here.
    expect(Object.fromEntries(new Headers(init?.headers))).toMatchObject({
      cid: 'MOB-abcde-fghij',
      version: '10.2.1',
      platform: 'ios',
      'user-agent': expect.stringMatching(/^corvantaApp/),
      'x-channel': 'MOBILE',
    });
  });

  test('distinguishes a refusal from a missing response', async () => {
    const network = playNetwork(() => jsonAnswer({ error: { code: 'gone' } }, 410));
    // If the request succeeded by mistake, its plain answer would fail the check for `ApiError`.
    const refusal: unknown = await apiClient.get('https://rest.test/x').catch(error => error);
    expect(refusal).toBeInstanceOf(ApiError);
    expect(refusal).toMatchObject({
      response: { status: 410, data: { error: { code: 'gone' } } },
    });

    network.answer = () => Promise.reject(new TypeError('Network request failed'));
    const silence: unknown = await apiClient.get('https://rest.test/x').catch(error => error);
    expect(silence).toBeInstanceOf(ApiError);
    expect(silence).toMatchObject({ response: undefined });
  });

  test('gives up after 15 seconds', async () => {
    jest.useFakeTimers();
    playNetwork(neverUnlessAborted);
    // The handler is attached before the time moves, as the rejection would otherwise have none
    // when it occurs.
    const outcome = apiClient.get('https://rest.test/x').catch((error: unknown) => error);
    // The asynchronous variant lets promises run first. The client starts its timer only after it
    // has awaited the headers.
    await jest.advanceTimersByTimeAsync(15_000);
    expect(await outcome).toBeInstanceOf(ApiError);
  });
});

describe('the GraphQL client', () => {
  test('sends a document unchanged, with the name of the app', async () => {
    // The answer has data and errors at once. The error policy `all` must deliver both.
    const asked = jest.fn((_request: { address: string; init?: RequestInit }) =>
      jsonAnswer({ data: { __typename: 'Query' }, errors: [{ message: 'half' }] }),
    );
    playNetwork(asked);

    const { data, error } = await createApolloClient().query({ query: HealthDocument });

    const [{ init } = {}] = asked.mock.calls[0] ?? [];
    expect(data).toEqual({ __typename: 'Query' });
    expect(error?.message).toBe('half');
    expect(new Headers(init?.headers).get('User-Agent')).toMatch(/^corvantaApp/);
    expect(new Headers(init?.headers).get('authorization')).toBeNull();
  });

  test('returns lists without empty places, except for missing tickets', async () => {
    // `addOnLeg` is a single value and not a list, so its null has to stay.
    const train = { serviceName: '9014', products: [{ ticketNumber: 'T1' }], addOnLeg: null };
    const tickets = [null, { ticketNumber: 'T1' }];
    const complete = { outbound: [train], inbound: [], tickets };
    // The empty place in `outbound` and the one in `products` disappear, and the missing `inbound`
    // becomes an empty list. In `tickets` the null stays, so the second ticket keeps its index 1.
    const booking = {
      outbound: [null, { ...train, products: [{ ticketNumber: 'T1' }, null] }],
      inbound: null,
      tickets,
    };
    const ask = async (answered: object) => {
      playNetwork(() => jsonAnswer({ data: { bookingLogin: { booking: answered } } }));
      const { data } = await createApolloClient().query({ query: HealthDocument });
      return data;
    };
    expect(await ask(booking)).toEqual({ bookingLogin: { booking: complete } });
    // Lists that the answer doesn't mention at all aren't added.
    expect(await ask({ tickets })).toEqual({ bookingLogin: { booking: { tickets } } });
  });

  test('gives up after 8 seconds', async () => {
    jest.useFakeTimers();
    playNetwork(never);
    // Needs no `catch`, since with the error policy `all` a failed query resolves with its
    // `error`.
    const asking = createApolloClient().query({ query: HealthDocument });
    await jest.advanceTimersByTimeAsync(8000);
    expect((await asking).error?.message).toBe('No answer within 8000 ms');
  });
});
