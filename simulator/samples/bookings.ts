import { AOP } from '@/data/bookings/constants';
import type { Booking } from '@/data/bookings/state';

import { aBooking } from './aBooking';
import { aHotelStay } from './aHotelStay';
import { aLeg } from './aLeg';
import { days, hours, minutes } from './durations';
import type { StationName } from './stations';

const standardOrbelle = { code: 'SP', name: 'Standard Orbelle' } as const;
const businessOrbelle = { code: 'BP', name: 'Business Orbelle' } as const;

const disrupted = (reference: string, exchangeOverrideReason: string) => () =>
  aBooking({
    reference,
    outbound: [aLeg({ departsIn: days(2), products: [{ exchangeOverrideReason }] })],
  });

const withdrawn = (reference: string, exchangeOverrideReason: string) => () =>
  aBooking({
    reference,
    outbound: [
      aLeg({
        departsIn: days(2),
        cancelled: true,
        products: [{ exchangeOverrideReason, isCancelled: true, isRebookOFEActive: true }],
      }),
    ],
  });

/** Any train of the day between the main line and any station of the country. */
const aLocalTrain = (stations: { from: StationName; to: StationName }, departsIn: number) =>
  aLeg({
    ...stations,
    departsIn,
    duration: 60,
    serviceName: null,
    serviceType: { code: 'SN', name: 'Belgian local trains' },
    products: [{ priceWithCurrency: 6.6, code: 'ABS' }],
  });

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

/** Made anew for each traveller, so that "in two hours" is true when the services start. */
export const sampleBookings = {
  oneWay: () => aBooking({ reference: 'NWTC42', outbound: [aLeg({ departsIn: days(3) })] }),
  return: () =>
    aBooking({
      reference: 'RTNP61',
      passengers: [{}, {}],
      outbound: [aLeg({ departsIn: days(9), classOfService: standardOrbelle })],
      inbound: [
        aLeg({
          from: 'paris',
          to: 'london',
          departsIn: days(13),
          classOfService: standardOrbelle,
          serviceName: '9039',
        }),
      ],
      ...anInsurance,
    }),
  changeOfTrain: () =>
    aBooking({
      reference: 'CHGB27',
      outbound: [
        aLeg({ to: 'brussels', departsIn: days(20), duration: 121, serviceName: '9126' }),
        aLeg({
          from: 'brussels',
          to: 'cologne',
          departsIn: days(20) + minutes(165),
          duration: 110,
          serviceName: '9435',
          serviceType: { code: 'CR', name: 'Corvanta Red' },
        }),
      ],
    }),
  localTrainAfter: () =>
    aBooking({
      reference: 'ADNB83',
      outbound: [
        aLeg({
          to: 'brussels',
          departsIn: days(5),
          duration: 121,
          addOnLeg: aLocalTrain({ from: 'brussels', to: 'anyBelgianStation' }, days(5) + hours(3)),
        }),
      ],
    }),
  localTrainBefore: () =>
    aBooking({
      reference: 'ADNF84',
      outbound: [
        aLeg({
          from: 'brussels',
          to: 'london',
          departsIn: days(6),
          duration: 121,
          addOnLeg: aLocalTrain({ from: 'anyBelgianStation', to: 'brussels' }, days(6) - hours(2)),
        }),
      ],
    }),
  groupOfNine: () =>
    aBooking({
      reference: 'GRPN99',
      passengers: Array.from({ length: 9 }, (_, index) => ({ type: index > 5 ? 'YTH' : 'AD' })),
      outbound: [aLeg({ departsIn: days(30) })],
      inbound: [aLeg({ from: 'paris', to: 'london', departsIn: days(32) })],
    }),
  withInfant: () =>
    aBooking({
      reference: 'NFNT15',
      passengers: [{ infant: { firstName: 'Milo', lastName: 'Whitcombe' } }, { type: 'CH' }],
      outbound: [aLeg({ to: 'amsterdam', departsIn: days(12), duration: 232 })],
    }),
  wheelchairAndCompanion: () =>
    aBooking({
      reference: 'WHLC38',
      passengers: [{ disabilityType: 'WC' }, { disabilityType: 'COMP' }],
      outbound: [aLeg({ departsIn: days(8), classOfService: businessOrbelle })],
    }),
  cancelledByOperator: withdrawn('DSRC11', AOP.CANCELLATION_PRR),
  refundOffered: withdrawn('DSRP12', AOP.PRR),
  disrupted: disrupted('DSRD13', AOP.DISRUPTION_PRR),
  freeExchange: disrupted('DSRF14', AOP.FREE_EXCHANGE),
  goodwillGesture: disrupted('DSRG15', AOP.GOODWILL_GESTURE),
  goodwillVoucher: disrupted('DSRV16', AOP.GOODWILL_GESTURE_VOUCHER_B4DD),
  cancelled: () =>
    aBooking({
      reference: 'CNCL70',
      status: 'CANCELLED',
      cancelledTimestamp: new Date(Date.now() - days(1)).toISOString(),
      outbound: [aLeg({ departsIn: days(15), cancelled: true, products: [{ isCancelled: true }] })],
    }),
  subset: () =>
    aBooking({
      reference: 'SBST56',
      passengers: [{}, {}],
      isHomogeneous: false,
      outbound: [aLeg({ departsIn: days(4) })],
    }),
  packageWithHotel: () =>
    aBooking({
      reference: 'PKGH64',
      isPackage: true,
      passengers: [{}, {}],
      outbound: [aLeg({ departsIn: days(40) })],
      inbound: [aLeg({ from: 'paris', to: 'london', departsIn: days(43) })],
      hotels: [aHotelStay(days(40))],
    }),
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
  onBoard: () =>
    aBooking({
      reference: 'NBRD21',
      outbound: [aLeg({ departsIn: -minutes(40), products: [{ isCheckedIn: true }] })],
    }),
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
  documentsMissing: () =>
    aBooking({
      reference: 'DCMN77',
      passengers: [
        {
          travelDocumentsCaptured: [
            { captured: false, travelDocumentType: 'IDENTIFICATION_DOCUMENT' },
          ],
        },
        { detailsCaptured: 'PARTIAL' },
        {},
      ],
      outbound: [aLeg({ departsIn: days(10) })],
    }),
} satisfies Record<string, () => Booking>;

export type SampleBookingName = keyof typeof sampleBookings;
