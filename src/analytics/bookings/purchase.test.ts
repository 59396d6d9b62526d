/*
 * Checks the figures that a finished purchase reports: first the whole confirmation view, then the
 * payment, dates, journey, passengers and vouchers through the function that produces each group.
 * A case names only the booking fields that matter to it, and the samples fill in the rest.
 * Departures are given as a distance from the current time, so the clock stands still at `now` and
 * the expected dates can be written out.
 */
import { createStore } from '@/core/store/store';
import type { Booking, BookingPayment } from '@/data/bookings/state';

import { aBooking } from '../../../simulator/samples/aBooking';
import { aHotelStay } from '../../../simulator/samples/aHotelStay';
import { aLeg } from '../../../simulator/samples/aLeg';
import { days, hours } from '../../../simulator/samples/durations';
import { createConfirmationViewParams } from './confirmation';
import { getJourneyInfo } from './journey';
import { getPassengerInfo } from './passengers';
import { getPaymentInfo } from './payment';
import { getTimingInfo } from './timing';
import { getVoucherInfo } from './vouchers';

// The digest repeats its input, so an expectation shows which text was hashed.
jest.mock('@/platform/digest', () => ({
  sha256: async (text: string) => `digest of ${text}`,
}));

/**
 * In Europe the clocks go forward on the next day, 31 March 2024, so the longer trips and the stay
 * below span a day of 23 hours.
 */
const now = new Date('2024-03-30T14:43:00Z');

beforeAll(() => jest.useFakeTimers({ now }));
afterAll(() => jest.useRealTimers());

it('describes a purchase with everything that reports need', async () => {
  const { user, app } = createStore().getState();
  const bookingDetails = aBooking({
    totalPriceWithCurrency: 382.5,
    isLoyalty: true,
    // Still the same day in New Zealand.
    confirmedTimestamp: '2024-03-10T10:43:00Z',
  });

  const view = await createConfirmationViewParams({
    user,
    app,
    locale: { locale: 'nl-nl' },
    pnr: 'NWTC42',
    bookingDetails,
  });

  // Nobody is signed in with a fresh store, yet the buyer's hashed e-mail is there, because it
  // comes from the booking. The order number is the confirmation date without dashes, followed by
  // the PNR.
  expect(view).toMatchObject({
    screen_name: '/Trains/BookingConfirmation',
    market: 'nl',
    isLoggedIn: false,
    loyaltyTier: '',
    user_id: '',
    user_joined_session_id: null,
    order_id: '20240310NWTC42',
    order_revenue: '382.5',
    purchase_hashedemail: `digest of ${bookingDetails.customer?.email}`,
    customer_hashedemail: undefined,
    currency: 'GBP',
    pointsOrRegular: 'points booking',
    products_count: 1,
    voucher_usage: 'No',
  });
});

describe('the payment', () => {
  const [card] = aBooking().payments ?? [];
  // Lays each given payment over the sample's card, so `{}` is the card unchanged, and a status
  // that isn't given is the card's. No arguments make a booking without payments.
  const paidBy = (...payments: Partial<BookingPayment>[]) =>
    getPaymentInfo(
      aBooking({
        payments: payments.map(payment => ({ ...card, ...payment })) as BookingPayment[],
      }),
    );

  // The iDEAL row keeps the card's status, which counts as confirmed in the first row, and is
  // pending all the same. The labels are joined in the order of the payments.
  it.each([
    ['card and voucher', [{ method: 'CC' }, { method: 'Evoucher' }], 'Card|Voucher', 'confirmed'],
    ['iDEAL, whatever its state', [{ method: 'iDeal' }], 'iDEAL', 'pending'],
    ['a transfer without a state', [{ method: 'BACS', paymentStatus: null }], 'BACS', 'pending'],
    ['nothing', [], '', 'confirmed'],
  ] as const)('by %s', (_how, payments, paymentDetails, payment_status) => {
    expect(paidBy(...payments)).toMatchObject({ paymentDetails, payment_status });
  });

  it('reports how many points were used', () => {
    // The flag is the text 'true', while the amount stays a number.
    expect(paidBy({}, { method: 'Loyalty_Points', amount: 40 })).toMatchObject({
      loyalty_points_discount_usage: 'true',
      loyalty_points_discount_value: 40,
    });
  });
});

describe('the dates', () => {
  const timing = (booking: Booking) => getTimingInfo(booking, now);

  it('run from the first train out to the first train back', () => {
    const booking = aBooking({
      confirmedTimestamp: '2024-03-30T14:43:00Z',
      outbound: [aLeg({ departsIn: days(2) })],
      inbound: [aLeg({ from: 'paris', to: 'london', departsIn: days(5) })],
    });
    // 30 March plus 2 days is 1 April, and plus 5 days is 4 April. The horizon counts from the
    // confirmation, and the duration from one departure to the other, so 3 days.
    expect(timing(booking)).toEqual({
      sDateOutbound: '2024-04-01',
      sDateInbound: '2024-04-04',
      sTravelHorizon: 2,
      sTravelDuration: 3,
    });
  });

  it('are zero days apart on a day trip booked for the same day', () => {
    const booking = aBooking({
      confirmedTimestamp: '2024-03-30T14:43:00Z',
      outbound: [aLeg({ departsIn: hours(1) })],
      inbound: [aLeg({ from: 'paris', to: 'london', departsIn: hours(5) })],
    });
    // Must not be -0, which `toBe` distinguishes from 0.
    expect(timing(booking).sTravelHorizon).toBe(0);
    // Both trains leave on 30 March. Their zero days become null, unlike the horizon's.
    expect(timing(booking).sTravelDuration).toBeNull();
  });

  it('skip a cancelled train, and an exchanged one if the booking is cancelled', () => {
    // The first train leaves on 31 March and the second on 1 April, so the date tells which one
    // was picked.
    const [first, second] = [aLeg({ departsIn: days(1) }), aLeg({ departsIn: days(2) })];
    const withCancelled = aBooking({ outbound: [{ ...first, cancelled: true }, second] });
    const withExchanged = aBooking({
      cancelledTimestamp: '2024-03-30T14:00:00Z',
      outbound: [aLeg({ departsIn: days(1), products: [{ exchanged: true }] }), second],
    });
    expect(timing(withCancelled).sDateOutbound).toBe('2024-04-01');
    expect(timing(withExchanged).sDateOutbound).toBe('2024-04-01');
  });
});

/**
 * `wish` is spread last, so a case can replace these defaults, as the one about passengers does.
 */
const hotelOnly = (wish: Parameters<typeof aBooking>[0] = {}) =>
  aBooking({
    outbound: [],
    hotels: [{ ...aHotelStay(0), checkInDate: '2024-04-02' }],
    ancillaryProduct: {
      products: [{ type: 'HO', itemId: '1', currency: 'GBP', priceWithCurrency: 412.5 }],
    },
    ...wish,
  });

it('gives a stay without trains the dates of its hotel, even across a clock change', () => {
  // Check-in on 2 April plus three nights gives 5 April. The horizon runs from `now`, and 30 March
  // to 2 April is 3 days. Between local midnights that is only 71 hours in Europe, which would
  // give 2 if the hours were divided by 24 and cut off.
  expect(getTimingInfo(hotelOnly(), now)).toEqual({
    sDateOutbound: '2024-04-02',
    sDateInbound: '2024-04-05',
    sTravelHorizon: 3,
    sTravelDuration: 3,
  });
  expect(getJourneyInfo(hotelOnly()).sJourneyType).toBeUndefined();
});

// One train each way is direct and two each way are a connection. Two out with one or none back
// are mixed.
it.each([
  [1, 0, 'direct', 'One way'],
  [2, 0, 'mixed', 'One way'],
  [1, 1, 'direct', 'Return'],
  [2, 1, 'mixed', 'Return'],
  [2, 2, 'connection', 'Return'],
])('calls %d trains out and %d back %s, %s', (out, back, directOrConnection, sJourneyType) => {
  // Cutting the list moves the destination: one train ends in Brussels, two end in Cologne.
  const outbound = [aLeg({ to: 'brussels' }), aLeg({ from: 'brussels', to: 'cologne' })].slice(
    0,
    out,
  );
  const inbound = [aLeg(), aLeg()].slice(0, back);

  expect(getJourneyInfo(aBooking({ outbound, inbound }))).toMatchObject({
    directOrConnection,
    sJourneyType,
    sFromCode: '7015400',
    sToCode: out === 2 ? '8015458' : '8814001',
  });
});

describe('the passengers', () => {
  // In this order: an adult, a companion, a child and an infant.
  const passengers = [{}, { disabilityType: 'COMP' }, { type: 'CH' }, { type: 'IFIA' }] as const;

  it('are counted once each, a companion as an adult only in a hotel', () => {
    const withTrains = aBooking({ passengers: [...passengers], inbound: [aLeg()] });
    const counts = { sPaxTotal: 4, sPaxChildren: 1, sPaxInfants: 1, sPaxCompanion: 1 };

    // With trains, the groups add up to the total: 1 + 1 + 1 + 1 = 4. In a hotel the companion is
    // in two groups, so they add up to 5 while the total stays 4.
    expect(getPassengerInfo(withTrains)).toMatchObject({ ...counts, sPaxAdult: 1 });
    expect(getPassengerInfo(hotelOnly({ passengers: [...passengers] }))).toMatchObject({
      ...counts,
      sPaxAdult: 2,
    });
  });

  it('are left out if their seats are cancelled, unless the whole booking is', () => {
    const booking = aBooking({
      passengers: [{}, {}],
      outbound: [aLeg({ products: [{}, { isCancelled: true }] })],
    });
    // One of two seats is cancelled, so one passenger remains. Once the whole booking is cancelled
    // both count again, or the report would lose its travellers.
    expect(getPassengerInfo(booking).sPaxTotal).toBe(1);
    expect(
      getPassengerInfo({ ...booking, cancelledTimestamp: '2024-03-30T14:00:00Z' }).sPaxTotal,
    ).toBe(2);
  });
});

it('distinguishes vouchers from discounts, and adds them up exactly', () => {
  const voucher = (code: string, value: number, kind: 'DISCOUNT' | 'PREPAID' | null) => ({
    code,
    value,
    class: kind,
    alias: null,
  });
  // In floating point 0.1 + 0.2 is 0.30000000000000004, so the sum needs rounding to equal 0.3.
  // The voucher without a class counts as prepaid, and a code shorter than four characters stays
  // whole.
  const vouchers = [
    voucher('XX1234', 0.1, 'PREPAID'),
    voucher('678', 0.2, null),
    voucher('AUTUMN', 20, 'DISCOUNT'),
  ];

  expect(getVoucherInfo(aBooking({ vouchers }))).toEqual({
    voucher_usage: 'Yes',
    voucher_code: '1234|678',
    voucher_value: 0.3,
    discount_code: 'TUMN',
    discount_value: 20,
  });
  // Only the discount is left. A group without vouchers has an undefined code but a null value.
  expect(getVoucherInfo(aBooking({ vouchers: vouchers.slice(2) }))).toMatchObject({
    voucher_code: undefined,
    voucher_value: null,
  });
});
