/*
 * Builds a complete sample booking, stored as a manual one, for a return trip by one adult between
 * London and Brussels. Shared pieces for the traveller, stations, train and seat are defined first
 * and then spread into the details, so that both directions agree. The passenger id and the ticket
 * numbers tie passengers, products and tickets together. These constants and aTicket must stay
 * above the details, which use them while the module loads.
 */
import { SAMPLE_BOOKING } from '@/data/bookings/constants';
import { BookingType } from '@/data/bookings/state';
import type { Booking } from '@/data/bookings/state';

import { sampleBarcode } from './sampleBarcode';

/**
 * The pnr also becomes the booking's reference in the details, so the outer object and the details
 * name the same booking.
 */
const { pnr, lastName } = SAMPLE_BOOKING;
/**
 * Used only for the tickets' barcode and links; it is separate from the pnr.
 */
const TICKET_REFERENCE = 'QWZRTK';
/**
 * Spread into the customer, the passenger and each seat's passenger, so a name changed here
 * changes in all of them, and in the ticket links.
 */
const traveller = { firstName: 'Marlow', lastName };
/**
 * Links the products and tickets to the entry in passengers. All of them must carry the same id.
 */
const passengerId = 'passenger_1';

/**
 * The legs use the station objects themselves, while the products copy them and add
 * isPseudoStation. The return trip swaps origin and destination.
 */
const london = { name: "London St Pancras Int'l", countryCode: 'GBR', uic: '7015400' };
const brussels = { name: 'Brussels Midi', countryCode: 'BEL', uic: '8814001' };

/**
 * Spread into both the outbound and the inbound leg.
 */
const train = {
  addOnLeg: null,
  classOfService: { code: 'SP', name: 'Standard Orbelle' },
  serviceType: { code: 'CV', name: 'Corvanta' },
};

/**
 * The part that both products have in common: an active seat that the customer may exchange but
 * not refund or upgrade. Each product adds its own price, ticket number, tariff and stations. The
 * prices must add up to the total and to the payment: 219 + 163.5 = 382.5.
 */
const seat = {
  code: 'PUB_SP_SF',
  flexibilityLevel: 2,
  passengerId,
  passenger: { id: passengerId, type: 'AD', ...traveller },
  cancellationReason: null,
  exchangeOverrideReason: null,
  canBeExchangedByCustomer: true,
  canChangeSeatByCustomer: true,
  canChangeSeat: true,
  canChangeMealByCustomer: true,
  isActive: true,
  canBeUpgradedByCustomer: false,
  canBeForcedExchangedByCustomer: false,
  canBeForcedRefundedByCustomer: false,
  canBeForcedRefundedToVoucherByCustomer: false,
  canBeForcedRefundedToVoucherOffline: false,
  canBeRefundedByCustomer: false,
  canBeRefunded: false,
  isCheckedIn: false,
  isCancelled: false,
  isCancelOFEActive: false,
  isRebookOFEActive: false,
};

/**
 * Makes the ticket for one direction. The number has to match the ticketNumber of a product:
 * 809156130 is the outbound one, 221639943 the inbound one.
 */
const aTicket = (ticketNumber: string) => {
  // The path that both wallet links end in: reference, last name and ticket number, separated by
  // slashes.
  const wallet = `${TICKET_REFERENCE}/${traveller.lastName}/${ticketNumber}`;
  // The number goes into the barcode string and the wallet links. The barcode image, barcode URL
  // and PDF link do not depend on it, so they are equal for both tickets.
  return {
    ticketNumber,
    passengerId,
    barcodeString: `CVTK${TICKET_REFERENCE}${ticketNumber}1MARLOW/TEST/PASSENGER1/STANDARDORBELLE/012345678901234567890123456789012345678901234567890123456789012345678901234567890123456789012345678901`,
    barcodeImage: sampleBarcode,
    barcodeUrl: `https://tickets.staging.example.com/barcode/${TICKET_REFERENCE}/5f0c2b1e-8d47-4a39-9c6e-2b7d10f4a853?s=c2FtcGxlLXNpZ25hdHVyZS1vZi0zMi1ieXRlcy0hISE%3D`,
    googlePassLink: `https://api.tickets.staging.example.com/google/tickets/${wallet}`,
    passBookLink: `https://api.tickets.staging.example.com/apple/tickets/${wallet}`,
    pdfLink: `https://tickets.staging.example.com/pdf-ticket/${TICKET_REFERENCE}/${traveller.firstName}/${traveller.lastName}/${passengerId}?lang=en`,
    checkIn: { latestArrivalTime: 90, earliestArrivalTime: 120, gateCloseTime: null },
    readyToTravel: true,
    externalBookingReference: null,
  };
};

/** A return trip of one adult, with tickets. The gateway returns a few more fields. */
const details = {
  status: 'CONFIRMED',
  detailsCaptured: 'CAPTURED',
  isGroupBooking: false,
  isWheelchair: false,
  isPackage: false,
  hasAddOnLeg: false,
  reference: pnr,
  locale: 'uk-en',
  currency: 'GBP',
  isLoyalty: false,
  isHomogeneous: true,
  hasBeenSoldViaThirdPartySalesChannel: false,
  totalPriceWithCurrency: 382.5,
  customer: {
    ...traveller,
    email: 'marlow@example.com',
    companyName: null,
    phoneNumber: '447700900123',
    address: { street: '1', postalCode: '11', city: '1', countryCode: 'GB' },
  },
  ancillaryProduct: null,
  additionalDetails: [
    { key: 'customer_language', value: 'EN', itemRef: null },
    { key: 'FINCOM', value: 'CVL', itemRef: 'payment_1' },
  ],
  hotels: [],
  vouchers: [],
  passengers: [
    {
      id: passengerId,
      ...traveller,
      type: 'AD',
      email: 'marlow.travels@example.com',
      disabilityType: 'NH',
      loyaltyNumber: null,
      uuid: '75277781-9366728-98871',
      detailsCaptured: 'CAPTURED',
      travelDocumentsRequired: [{ required: true, travelDocumentType: 'IDENTIFICATION_DOCUMENT' }],
      travelDocumentsCaptured: [{ captured: true, travelDocumentType: 'IDENTIFICATION_DOCUMENT' }],
    },
  ],
  outbound: [
    {
      ...train,
      origin: london,
      destination: brussels,
      timing: {
        departureDate: '2023-07-10',
        arrivalDate: '2023-07-10',
        departs: '17:04',
        arrives: '20:05',
        isoDate: '2023-07-10T17:04:00+0100',
        duration: 145,
      },
      products: [
        {
          ...seat,
          priceWithCurrency: 219,
          ticketNumber: '809156130',
          itemRef: '89651275',
          tariffDetails: { bucketCode: 'H01', tariffCode: 'H01PSXARBG' },
          seat: { carriage: '8', seatNumber: '61' },
          origin: { isPseudoStation: false, ...london },
          destination: { isPseudoStation: false, ...brussels },
        },
      ],
    },
  ],
  inbound: [
    {
      ...train,
      origin: brussels,
      destination: london,
      timing: {
        departureDate: '2023-07-12',
        arrivalDate: '2023-07-12',
        departs: '08:52',
        arrives: '09:57',
        isoDate: '2023-07-12T08:52:00+0200',
        duration: 145,
      },
      products: [
        {
          ...seat,
          priceWithCurrency: 163.5,
          ticketNumber: '221639943',
          itemRef: '89651276',
          tariffDetails: { bucketCode: 'H06', tariffCode: 'H06PSXASBE' },
          seat: { carriage: '15', seatNumber: '75' },
          origin: { isPseudoStation: false, ...brussels },
          destination: { isPseudoStation: false, ...london },
        },
      ],
    },
  ],
  payments: [
    {
      currency: 'GBP',
      amount: 382.5,
      transactionTimestamp: '2023-07-10T14:43:45Z',
      method: 'CC',
      reference: 'K7PW2QX9MT4ZB6RD',
      externalReference: '1111',
      provider: 'ADYEN',
    },
  ],
  tickets: [aTicket('809156130'), aTicket('221639943')],
} as unknown as Booking;

/**
 * The details are cast by way of unknown, so the compiler does not compare them with Booking. When
 * that type changes, adapt them by hand.
 */
export const sampleManualBooking = {
  pnr,
  lastName,
  type: BookingType.MANUAL,
  details,
};
