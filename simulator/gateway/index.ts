/*
 * Answers the app's GraphQL requests about bookings, hotels and travel days from the records in
 * the world, and serves the hotel picture outside GraphQL. A login finds a booking by reference
 * and surname. Its answer can hand out an access token, which is stored in the world with the
 * reference. The operations that change passengers look up that token first, then change the
 * record and answer with the booking as it is afterwards.
 */
import { randomUUID } from 'node:crypto';
import { join } from 'node:path';

import type { HotelInput } from '@/data/bookings/documents/gateway.generated';
import type { Booking, BookingPassenger, Leg } from '@/data/bookings/state';
import type { InputPassengerContactDetails } from '@/data/passengerInformation/documents/gateway.generated';
import type { JourneyAvailabilitySearchQueryVariables } from '@/screens/search/DateSelectorScreen/documents/gateway.generated';

import { makeBookings, openBooking } from '../bookings';
import type { BookingRecord } from '../bookings';
import { makeBookingAccess } from '../bookings/access';
import { passGates } from '../bookings/gates';
import { inLanguage } from '../bookings/inLanguage';
import { changePassenger, readContactDetails } from '../bookings/passengers';
import type { Question } from '../exchange';
import { readSchema } from '../graphql';
import { readLanguage } from '../language';
import { getPushContact } from '../push';
import { drawTickets } from '../samples/tickets';
import type { Service } from '../service';
import type { World } from '../world';
import { findBookableDays } from './availability';
import { rateHotel, showHotel } from './hotels';

/** Fields with arguments are calculated on request. All others come from the stored record. */
const answerBooking = (stored: Booking, world: World) => {
  // The gates are applied for each answer with the world's current time, so the stored booking can
  // look different later without being changed itself.
  const booking = passGates(stored, world.now());
  return {
    ...booking,
    // GraphQL calls a function in this place with the arguments of the field. Without
    // `hideExchanged` the filter keeps each leg.
    outbound: ({ hideExchanged }: Legs) =>
      booking.outbound.filter(leg => !hideExchanged || !isExchanged(leg)),
    inbound: ({ hideExchanged }: Legs) =>
      booking.inbound.filter(leg => !hideExchanged || !isExchanged(leg)),
    tickets: () => drawTickets(booking),
    // Runs only if the query selects this field, and then creates a new token for each answer.
    // Tokens given out earlier are not removed here.
    accessToken: () => {
      const token = randomUUID();
      world.part(makeBookingAccess).set(token, booking.reference);
      return token;
    },
  };
};

type Legs = { hideExchanged: boolean };

/**
 * A leg counts as exchanged only if it has products and each of them is exchanged. The length is
 * checked first because `every` is true for an empty list, which would hide legs without products.
 * With two products of which one is exchanged, the leg stays visible.
 */
const isExchanged = ({ products }: Leg) =>
  Boolean(products?.length && products.every(({ exchanged }) => exchanged));

/** Changing a booking needs its access token. */
function findOpened({ headers }: Question, world: World, reference: string): BookingRecord {
  // The header has the form "Bearer" and a space before the token. If it is missing, the token
  // becomes an empty text instead of undefined.
  const token = headers.authorization?.replace(/^Bearer /, '') ?? '';
  const record = world.part(makeBookings).get(reference);
  // Besides being known, the token must belong to this very booking, so a token from one login
  // can't change another booking. The reference must be written as in the record, since it isn't
  // put in capitals here.
  if (!record || world.part(makeBookingAccess).get(token) !== reference) {
    throw new Error('The token opens no such booking');
  }
  return record;
}

function changeKnownPassenger(
  record: BookingRecord,
  passengerId: string,
  change: Partial<BookingPassenger>,
): void {
  // The passenger is picked by id, and a false result means that nobody matched. GraphQL turns the
  // error into an entry under `errors`.
  if (!changePassenger(record, ({ id }) => id === passengerId, change)) {
    throw new Error('The booking has no such passenger');
  }
}

type ContactDetails = { bookingReference: string; passengers: InputPassengerContactDetails[] };
type InfantOf = { bookingReference: string; passengerId: string };

const answer = readSchema(join(__dirname, 'schema.graphql'));

/** Bookings and tickets. Anyone with the reference and surname can see them. */
export const gateway: Service = (question, world) => {
  if (question.path === 'pictures/hotel.jpg') return showHotel();
  // The names of these functions must match the root fields of the schema, since GraphQL looks
  // them up by name.
  return answer(question, {
    journeyAvailabilitySearch: (trip: JourneyAvailabilitySearchQueryVariables) =>
      findBookableDays(trip, world),
    hotel: ({ options }: { options: HotelInput }) => rateHotel(world, options),
    bookingLogin: ({ reference, lastName }: { reference: string; lastName: string }) => {
      const booking = openBooking(world.part(makeBookings), reference, lastName);
      // The request doesn't name a language, so this uses the one that the phone last told the push
      // service.
      const language = readLanguage(getPushContact(world).locale);
      // If no booking matches, the field stays empty instead of causing an error.
      return { booking: booking && answerBooking(inLanguage(booking, language), world) };
    },
    updatePassengersAdditionalDetails: ({ bookingReference, passengers }: ContactDetails) => {
      const record = findOpened(question, world, bookingReference);
      for (const details of passengers) {
        changeKnownPassenger(record, details.id, readContactDetails(details));
      }
      return answerBooking(record.booking, world);
    },
    deleteInfant: ({ bookingReference, passengerId }: InfantOf) => {
      const record = findOpened(question, world, bookingReference);
      changeKnownPassenger(record, passengerId, { infant: null });
      return answerBooking(record.booking, world);
    },
    // The recorder lists the request with its content.
    marketingPreferencesOptIn: () => ({ success: true }),
  });
};
