/*
 * Draws the disruptions widget with a real store and translations, and checks its cards and the
 * options inside them. A booking's legs carry the disruption reason on their products, and the
 * tests vary that reason, the market and the widget's props. Navigation and links are mocked, so a
 * press is judged by the page or address it asks for.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { MYBScreen } from '@/core/navigation/names';
import { bindStore } from '@/core/store/access';
import { setLocale } from '@/core/store/actions/setLocale';
import { createStore } from '@/core/store/store';
import { AOP } from '@/data/bookings/constants';
import type { Booking } from '@/data/bookings/state';
import type { MarketCode } from '@/localisation';
import { links } from '@/platform/links';

import { DisruptionsWidget } from '.';
import { aBooking } from '../../../../../simulator/samples/aBooking';
import { aLeg } from '../../../../../simulator/samples/aLeg';

/**
 * The name has to begin with `mock`, since Jest moves the mock's factory above this line and
 * allows only such variables in it. It is read when the hook is called, by which time it is set.
 */
const mockPush = jest.fn();
jest.mock('@/core/navigation/useNavigation', () => ({
  ...jest.requireActual<object>('@/core/navigation/useNavigation'),
  useNavigation: () => ({ push: mockPush }),
}));
jest.mock('@/platform/links');
jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);

// Clears the recorded calls, which `mockPush` and `onPress` would otherwise carry from test to
// test.
beforeEach(() => jest.clearAllMocks());

/**
 * The widget's own props, to override the defaults of `draw`, plus the market, which goes into the
 * store instead.
 */
type Wish = Partial<Parameters<typeof DisruptionsWidget>[0]> & { market?: MarketCode };

const onPress = jest.fn();

function draw(booking: Booking, { market = 'uk-en', ...wish }: Wish = {}) {
  const store = createStore();
  // Code outside the components reads the state through this binding, so it has to point at the
  // same store as the provider.
  bindStore(store);
  store.dispatch(setLocale(market));
  render(
    <Provider store={store}>
      <DisruptionsWidget booking={booking} surname="Whitcombe" onPress={onPress} {...wish} />
    </Provider>,
  );
}

const disrupted = (exchangeOverrideReason: string, isCheckedIn = false) =>
  aLeg({ products: [{ exchangeOverrideReason, isCheckedIn }] });

/**
 * Fixes the date and time so that the card's text can be compared word for word. A leg without
 * timing stays without.
 */
const onTheDay = (reason: string) => {
  const leg = disrupted(reason);
  return {
    ...leg,
    timing: leg.timing && { ...leg.timing, departureDate: '2023-07-12', departs: '10:24' },
  };
};

// The last row is a reason that the app doesn't know. It still gets a card, with a general title
// and the error icon.
test.each([
  [AOP.PRR, 'Train cancelled', 'errorFilled'],
  [AOP.CANCELLATION_PRR, 'Train cancelled', 'errorFilled'],
  [AOP.DISRUPTION_PRR, 'Travel alert', 'warningTriangleFilled'],
  [AOP.GOODWILL_GESTURE, 'Journey options', 'warningTriangleFilled'],
  ['A REASON OF TOMORROW', 'Travel alert', 'errorFilled'],
])('%s reads "%s" and passes on its reason', (reason, title, icon) => {
  draw(aBooking({ outbound: [onTheDay(reason)] }), { showOptions: false });
  expect(screen.getByText(title)).toBeTruthy();
  expect(screen.getByTestId(`icon-${icon}`)).toBeTruthy();
  expect(
    screen.getByText("10:24, London St Pancras Int'l to Paris Gare du Nord, 12 Jul"),
  ).toBeTruthy();

  // With the options turned off the card is the only button, and a press hands over the reason
  // unchanged.
  fireEvent.press(screen.getByRole('button'));
  expect(onPress).toHaveBeenCalledWith(reason);
});

test('a card says only what is known of its train', () => {
  const leg = onTheDay(AOP.PRR);
  // Without a destination the time and date remain. Without timing the card falls back to the two
  // stations with a dash.
  const unnamed = { ...leg, destination: null };
  const untimed = { ...leg, timing: null };
  draw(aBooking({ outbound: [unnamed, untimed] }));
  expect(screen.getByText("10:24, London St Pancras Int'l, 12 Jul")).toBeTruthy();
  expect(screen.getByText("London St Pancras Int'l - Paris Gare du Nord")).toBeTruthy();
});

test('each disrupted train has a card, outbound first, except after check-in', () => {
  draw(
    aBooking({
      outbound: [disrupted(AOP.FREE_EXCHANGE), disrupted(AOP.PRR, true)],
      inbound: [disrupted(AOP.PRR)],
    }),
  );
  // The outbound train that is checked in would add a second "Train cancelled" here. The expected
  // order also differs from the alphabet's and from an inbound-first list.
  const titles = screen.getAllByText(/^(Train cancelled|Journey options)$/);
  expect(titles.map(({ props }) => props.children)).toEqual(['Journey options', 'Train cancelled']);
});

test('a booking without passengers shows nothing', () => {
  draw({ ...aBooking({ outbound: [disrupted(AOP.PRR)] }), passengers: [] });
  expect(screen.toJSON()).toBeNull();
});

describe('the options of a disrupted journey', () => {
  // Two passengers make the list `1,2` visible in the addresses. `wish` replaces whole fields,
  // such as all payments.
  const booking = (wish: Partial<Booking> = {}) => ({
    ...aBooking({ passengers: [{}, {}], outbound: [disrupted(AOP.DISRUPTION_PRR)] }),
    ...wish,
  });

  // The options start open only if `openType` equals the train's own reason, here
  // `DISRUPTION_PRR`. Another reason or none leaves them closed.
  test.each([
    [AOP.DISRUPTION_PRR, true],
    [AOP.FREE_EXCHANGE, false],
    [undefined, false],
  ])('opened for %s, they are visible: %s', (openType, isOpen) => {
    draw(booking(), { openType });
    expect(screen.queryByText('You can either:') !== null).toBe(isOpen);
    expect(screen.getByRole('button', { expanded: isOpen })).toBeTruthy();
  });

  test.each([
    ['change-date', /\/uk-en\/manage-booking\/NWTC42\/exchange\?surname=Whitcombe&language=en$/],
    ['claim-voucher', /\/refund\?.*&method=VOUCHER&passengers=1,2$/],
    ['refund', /\/refund\?.*&method=CC&passengers=1,2$/],
  ])('%s opens its page, which reports back', (option, address) => {
    const handleDisruptionOptionUpdated = jest.fn();
    // Opened from the start, since the option buttons are out of sight while the card is closed.
    draw(booking(), { openType: AOP.DISRUPTION_PRR, handleDisruptionOptionUpdated });
    fireEvent.press(screen.getByTestId(`button-action-disruption-prr-${option}`));
    expect(mockPush).toHaveBeenCalledWith({
      name: MYBScreen,
      passProps: expect.objectContaining({
        url: expect.stringMatching(address),
        pnr: 'NWTC42',
        lastName: 'Whitcombe',
        handlePostMessage: handleDisruptionOptionUpdated,
      }),
    });
  });

  test('travellers who paid in cash request the refund with a form', async () => {
    // The form's address is opened only after this asynchronous check.
    jest.mocked(links.canOpen).mockResolvedValue(true);
    const [card] = booking().payments ?? [];
    // Narrows the type for the spread below, and fails clearly if the sample loses its payment.
    if (!card) throw new Error('The sample is not paid');
    // One cash payment beside a card payment is enough to rule out the direct refund.
    draw(booking({ payments: [card, { ...card, method: 'Cash' }] }), {
      openType: AOP.DISRUPTION_PRR,
      market: 'be-fr',
    });
    expect(screen.queryByTestId('button-action-disruption-prr-refund')).toBeNull();
    // The asynchronous `act` lets the check of the link finish, so that `links.open` has been
    // called by the next line.
    await act(async () =>
      fireEvent.press(screen.getByTestId('textWithIcon-disruption-prr-refund-request')),
    );
    expect(links.open).toHaveBeenCalledWith(expect.stringMatching(/\/form\?language=fr-fr$/));
  });

  // The German link has no target.
  test.each<[MarketCode, string]>([
    ['uk-en', 'More info about e-vouchers'],
    ['de-de', 'Mehr zu Gutscheinen'],
  ])('in %s the link in the text opens the information about e-vouchers', (market, link) => {
    draw(booking(), { openType: AOP.DISRUPTION_PRR, market });
    // Makes sure that the sheet appears because of the press and wasn't there before.
    expect(screen.queryByTestId('action-sheet')).toBeNull();
    fireEvent.press(screen.getByText(link));
    expect(screen.getByTestId('action-sheet')).toBeTruthy();
  });
});
