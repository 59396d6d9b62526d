/*
 * Holds the sample bookings by name, each as a function that builds a new booking when called. An
 * entry spells out what sets it apart, aLeg and aPayment fill in the other values of trains and
 * payments, and aBooking joins the parts. Departures are passed as milliseconds from now, mostly
 * computed by untilClock, and aLeg adds the current time again, so an entry has to compute its
 * offsets at the moment it builds its legs.
 */
import { AOP } from '@/data/bookings/constants';
import type { Booking } from '@/data/bookings/state';

import { givenUp } from '../bookings/places';
import { aBooking, onSeparateTrains } from './aBooking';
import { aHotelStay } from './aHotelStay';
import { aLeg } from './aLeg';
import { aLocalTrain } from './aLocalTrain';
import { aPayment } from './aPayment';
import { days, hours, minutes, untilClock } from './durations';

/**
 * The const assertion keeps the literal types of code and name, which would otherwise widen to
 * string when the object is passed to aLeg.
 */
const standardOrbelle = { code: 'SP', name: 'Standard Orbelle' } as const;
const businessOrbelle = { code: 'BP', name: 'Business Orbelle' } as const;

/**
 * Overrides the default of aLeg's products, where a customer can't change the meal.
 */
const withMeal = { canChangeMealByCustomer: true };

/** Everything that a receipt can list. */
const manyPayments = () => {
  // Spread after the other values, this replaces the null timestamp that aPayment sets by default.
  const on = (daysAgo: number) => ({
    transactionTimestamp: new Date(Date.now() - days(daysAgo)).toISOString(),
  });
  // In GBP, 339 is paid by card, voucher and Paypal and 12.50 is returned, which leaves 326.50. In
  // EUR, 28 is paid and 28 returned, which leaves 0. Amounts in different currencies must not be
  // added together.
  return [
    aPayment({ amount: 242.5, ...on(20) }),
    aPayment({ amount: 60, method: 'voucher', ...on(20) }),
    aPayment({ amount: 36.5, method: 'Paypal', ...on(20) }),
    aPayment({ amount: 28, currency: 'EUR', ...on(12) }),
    aPayment({ amount: -12.5, ...on(5) }),
    aPayment({ amount: -28, currency: 'EUR', method: 'Paypal', ...on(5) }),
  ];
};

/**
 * The outer call fixes the reference and reason, and the function it returns builds the booking.
 * Without that second step the departure would be computed once, when the module loads.
 */
const disrupted = (reference: string, exchangeOverrideReason: string) => () =>
  aBooking({
    reference,
    outbound: [aLeg({ departsIn: untilClock(2, '11:31'), products: [{ exchangeOverrideReason }] })],
  });

/**
 * Unlike in disrupted, the train itself is cancelled, and so is the product on it. The two flags
 * are separate and have to be set together.
 */
const withdrawn = (reference: string, exchangeOverrideReason: string) => () =>
  aBooking({
    reference,
    outbound: [
      aLeg({
        departsIn: untilClock(2, '11:31'),
        cancelled: true,
        products: [{ exchangeOverrideReason, isCancelled: true, isRebookOFEActive: true }],
      }),
    ],
  });

/**
 * The details belong to the product through itemRef, which must equal its itemId. The price
 * appears twice, as the number 14.5 and the text 14.50, so change both.
 */
const anInsurance = {
  ancillaryProduct: {
    products: [{ priceWithCurrency: 14.5, type: 'IN', currency: 'GBP', itemId: 'insurance_1' }],
  },
  additionalDetails: [
    { key: 'provider_system', value: 'Harbour Cover', itemRef: 'insurance_1' },
    { key: 'description', value: 'Travel insurance', itemRef: 'insurance_1' },
    { key: 'booking_reference', value: 'HC-2208417', itemRef: 'insurance_1' },
    { key: 'original_price', value: '14.50', itemRef: 'insurance_1' },
  ],
};

/** Functions, so that times like "in two hours" are relative to the start of the services. */
export const sampleBookings = {
  // A few milliseconds can pass between the clock reading in untilClock and the one in aLeg. The
  // departure is then slightly after 10:24, and aLeg cuts it back to the full minute.
  oneWay: () =>
    aBooking({ reference: 'NWTC42', outbound: [aLeg({ departsIn: untilClock(3, '10:24') })] }),
  return: () =>
    aBooking({
      reference: 'RTNP61',
      passengers: [{}, {}],
      outbound: [
        aLeg({
          departsIn: untilClock(9, '09:31'),
          classOfService: standardOrbelle,
          products: [withMeal],
        }),
      ],
      inbound: [
        aLeg({
          from: 'paris',
          to: 'london',
          departsIn: untilClock(13, '17:13'),
          classOfService: standardOrbelle,
          serviceName: '9039',
          products: [withMeal],
        }),
      ],
      payments: manyPayments(),
      ...anInsurance,
    }),
  // The first train arrives 121 minutes after 08:16 and the second leaves after 165, which leaves
  // 44 minutes to change. Both offsets start from the same clock time, so move them together.
  changeOfTrain: () =>
    aBooking({
      reference: 'CHGB27',
      outbound: [
        aLeg({
          to: 'brussels',
          departsIn: untilClock(20, '08:16'),
          duration: 121,
          serviceName: '9126',
        }),
        aLeg({
          from: 'brussels',
          to: 'cologne',
          departsIn: untilClock(20, '08:16') + minutes(165),
          duration: 110,
          serviceName: '9435',
          serviceType: { code: 'CR', name: 'Corvanta Red' },
        }),
      ],
    }),
  // The main train arrives at 14:59 London time and the local one leaves at 15:58, 59 minutes
  // later.
  localTrainAfter: () =>
    aBooking({
      reference: 'ADNB83',
      outbound: [
        aLeg({
          to: 'brussels',
          departsIn: untilClock(5, '12:58'),
          duration: 121,
          addOnLeg: aLocalTrain(
            { from: 'brussels', to: 'anyBelgianStation' },
            untilClock(5, '12:58') + hours(3),
          ),
        }),
      ],
    }),
  // The clock time is London's, although the train starts in Brussels. The local train leaves two
  // hours earlier and takes 60 minutes, so an hour remains for the change.
  localTrainBefore: () =>
    aBooking({
      reference: 'ADNF84',
      outbound: [
        aLeg({
          from: 'brussels',
          to: 'london',
          departsIn: untilClock(6, '15:04'),
          duration: 121,
          addOnLeg: aLocalTrain(
            { from: 'anyBelgianStation', to: 'brussels' },
            untilClock(6, '15:04') - hours(2),
          ),
        }),
      ],
    }),
  // Indexes 6 to 8 are of type YTH, which makes six adults and three youths.
  groupOfNine: () =>
    aBooking({
      reference: 'GRPN99',
      passengers: Array.from({ length: 9 }, (_, index) => ({ type: index > 5 ? 'YTH' : 'AD' })),
      outbound: [aLeg({ departsIn: untilClock(30, '07:01') })],
      inbound: [aLeg({ from: 'paris', to: 'london', departsIn: untilClock(32, '18:13') })],
    }),
  // The infant is a field of the first passenger, not an entry of its own, so the list has two
  // entries for three travellers.
  withInfant: () =>
    aBooking({
      reference: 'NFNT15',
      passengers: [{ infant: { firstName: 'Milo', lastName: 'Whitcombe' } }, { type: 'CH' }],
      outbound: [aLeg({ to: 'amsterdam', departsIn: untilClock(12, '11:04'), duration: 232 })],
    }),
  infantWithOneName: () =>
    aBooking({
      reference: 'NFNT16',
      // This one and the next aren't part of an account, for adding by reference and surname.
      passengers: [{ infant: { firstName: 'Milo', lastName: null } }],
      outbound: [aLeg({ departsIn: untilClock(14, '10:24') })],
    }),
  // Both entries replace the default disabilityType, NH.
  wheelchairAndCompanion: () =>
    aBooking({
      reference: 'WHLC38',
      passengers: [
        { firstName: 'Ines', lastName: 'Carvalho', disabilityType: 'WC' },
        { disabilityType: 'COMP' },
      ],
      outbound: [aLeg({ departsIn: untilClock(8, '14:31'), classOfService: businessOrbelle })],
    }),
  cancelledByOperator: withdrawn('DSRC11', AOP.CANCELLATION_PRR),
  refundOffered: withdrawn('DSRP12', AOP.PRR),
  disrupted: disrupted('DSRD13', AOP.DISRUPTION_PRR),
  freeExchange: disrupted('DSRF14', AOP.FREE_EXCHANGE),
  goodwillGesture: disrupted('DSRG15', AOP.GOODWILL_GESTURE),
  goodwillVoucher: disrupted('DSRV16', AOP.GOODWILL_GESTURE_VOUCHER_B4DD),
  // The cancellation is recorded on the booking, the leg and the product. The departure is still
  // 15 days ahead, so the date alone doesn't reveal it.
  cancelled: () =>
    aBooking({
      reference: 'CNCL70',
      status: 'CANCELLED',
      cancelledTimestamp: new Date(Date.now() - hours(24)).toISOString(),
      outbound: [
        aLeg({
          departsIn: untilClock(15, '13:01'),
          cancelled: true,
          products: [givenUp],
        }),
      ],
    }),
  // Both trains run from London to Paris on the same day, so the second is not a connection to the
  // first.
  subset: () =>
    onSeparateTrains(
      aBooking({
        reference: 'SBST56',
        passengers: [{}, {}],
        outbound: [
          aLeg({ departsIn: untilClock(4, '10:24') }),
          aLeg({ departsIn: untilClock(4, '14:31'), serviceName: '9032' }),
        ],
      }),
    ),
  // The stay begins on day 40 and lasts three nights, matching the return on day 43. Shift all
  // three offsets together.
  packageWithHotel: () =>
    aBooking({
      reference: 'PKGH64',
      isPackage: true,
      passengers: [{}, {}],
      outbound: [aLeg({ departsIn: untilClock(40, '09:31') })],
      inbound: [aLeg({ from: 'paris', to: 'london', departsIn: untilClock(43, '16:13') })],
      hotels: [aHotelStay(days(40))],
    }),
  // There is no train at all: outbound is an empty list, and the product of type HO has a price of
  // 0.
  hotelOnly: () =>
    aBooking({
      reference: 'HTLN05',
      passengers: [{}, {}],
      outbound: [],
      hotels: [aHotelStay(days(25))],
      ancillaryProduct: {
        products: [{ priceWithCurrency: 0, type: 'HO', currency: 'GBP', itemId: 'hotel_1' }],
      },
    }),
  // With the default duration of 137 minutes, 97 remain when the booking is built.
  onBoard: () =>
    aBooking({
      reference: 'NBRD21',
      outbound: [aLeg({ departsIn: -minutes(40), products: [{ isCheckedIn: true }] })],
    }),
  // The 137 minutes repeat aLeg's default duration. If that default changes, this number must
  // follow, or the arrival is no longer an hour ago.
  arrivedAnHourAgo: () =>
    aBooking({
      reference: 'RRVD18',
      outbound: [
        aLeg({
          departsIn: -minutes(137) - hours(1),
          products: [{ isCheckedIn: true }],
        }),
      ],
    }),
  // The first passenger lacks the captured document, the second lacks contact details, and the
  // third keeps the defaults for comparison.
  documentsMissing: () =>
    aBooking({
      reference: 'DCMN77',
      passengers: [
        {
          travelDocumentsCaptured: [
            { captured: false, travelDocumentType: 'IDENTIFICATION_DOCUMENT' },
          ],
        },
        {
          detailsCaptured: 'PARTIAL',
          email: null,
          phoneNumber: null,
          unformattedPhoneNumber: null,
        },
        {},
      ],
      outbound: [aLeg({ departsIn: untilClock(10, '12:24') })],
    }),
} satisfies Record<string, () => Booking>;

/**
 * Follows the keys above by itself. This works because satisfies checks the entries without
 * widening their names to string, as a Record annotation would.
 */
export type SampleBookingName = keyof typeof sampleBookings;
