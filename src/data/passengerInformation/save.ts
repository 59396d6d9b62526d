import { ADV_PAX_INFO_URL } from '@/config/services';
import { logError } from '@/core/services/logError';
import { dispatch } from '@/core/store/access';
import type { BookingRequest } from '@/data/bookings/actions';
import {
  GetBookingAccessTokenDocument,
  GetTicketsDocument,
} from '@/data/bookings/documents/gateway.generated';
import { addTicketsToBooking } from '@/data/bookings/slice';
import type { BookingPassenger } from '@/data/bookings/state';
import { fetchBookingDetails } from '@/data/bookings/thunks';
import { apiClient, apolloClient } from '@/data/clients';

import {
  DeleteInfantDocument,
  UpdatePassengersAdditionalDetailsDocument,
} from './documents/gateway.generated';
import type { APIFormValues, DateParts } from './formValues';

/** The options of a request that needs the booking's own token. */
async function openBooking({ pnr, lastName }: BookingRequest) {
  const { data } = await apolloClient.mutate({
    mutation: GetBookingAccessTokenDocument,
    variables: { reference: pnr, lastName },
  });
  const token = data?.bookingLogin?.booking?.accessToken;
  if (!token) throw new Error('The answer holds no access token.');
  return { context: { headers: { authorization: `Bearer ${token}` } } };
}

/** `lastName` is the passenger's own, which opens the booking as well. */
async function deleteInfant({
  passengerId,
  ...booking
}: BookingRequest & { passengerId: string }): Promise<void> {
  try {
    await apolloClient.mutate({
      mutation: DeleteInfantDocument,
      variables: { reference: booking.pnr, passengerId },
      ...(await openBooking(booking)),
    });
  } catch (error) {
    logError('delete infants mutation failed:', error);
    throw error;
  }
}

const writeDate = ({ day, month, year }: DateParts) => `${year}-${month}-${day}`;

/** What the service for travel documents takes, in its own words. */
const describeDocument = (pnr: string, passengerUUID: string, values: APIFormValues) => ({
  bookingReference: pnr,
  passenger: {
    passengerUUID,
    dateOfBirth: writeDate(values.dateOfBirth),
    documentNumber: values.travelDocumentNumber,
    familyName: values.lastName,
    givenName: values.firstName,
    gender: values.gender,
    nationality: values.nationality,
    documentType: values.travelDocumentType,
    countryOfIssue: values.travelDocumentIssuingCountry,
    expiryDate: writeDate(values.expiryDate),
  },
});

async function recordDocument(document: ReturnType<typeof describeDocument>): Promise<void> {
  const { status, statusText } = await apiClient.post(ADV_PAX_INFO_URL, document, {
    headers: { 'x-channel': 'MOBILE' },
  });
  if (status !== 204) throw new Error(`save advanced passenger information failed: ${statusText}`);
}

/** The tickets that waited for the information, and the booking as it is now. */
async function refreshBooking(booking: BookingRequest): Promise<void> {
  const { data, error } = await apolloClient.mutate({
    mutation: GetTicketsDocument,
    variables: { reference: booking.pnr, lastName: booking.lastName },
    // Tickets that arrive beside an error open the gate all the same.
    errorPolicy: 'all',
  });
  if (!data) throw error ?? new Error('The answer holds no data.');
  const tickets = data.bookingLogin?.booking?.tickets?.filter(ticket => ticket !== null) ?? [];
  if (tickets.length > 0) dispatch(addTicketsToBooking({ pnr: booking.pnr, tickets }));
  await dispatch(fetchBookingDetails(booking)).unwrap();
}

export type PassengerInformation = {
  /** With the surname that the booking was stored with. */
  booking: BookingRequest;
  passenger: BookingPassenger;
  values: APIFormValues;
  /** The form asked for the travel document too. */
  hasDocument: boolean;
  /** The infant that the form showed has been taken off it. */
  isInfantRemoved: boolean;
};

/**
 * Hands in what a passenger's tickets need, then stores them. Fails with the first step that fails;
 * what was recorded until then stays, and everything can be sent again.
 */
export async function savePassengerInformation({
  booking,
  passenger,
  values,
  hasDocument,
  isInfantRemoved,
}: PassengerInformation): Promise<void> {
  const { email, mobileNumber, infant } = values;
  const { id, uuid, lastName } = passenger;
  const hasInfant = infant.firstName !== '' && infant.lastName !== '';
  const access = await openBooking(booking);
  await Promise.all([
    isInfantRemoved && lastName && deleteInfant({ pnr: booking.pnr, passengerId: id, lastName }),
    apolloClient.mutate({
      mutation: UpdatePassengersAdditionalDetailsDocument,
      variables: {
        bookingReference: booking.pnr,
        passengers: [
          {
            id,
            email,
            // A dial code alone would take the place of the recorded number.
            phoneNumber: mobileNumber.number && mobileNumber.countryCode + mobileNumber.number,
            infant: hasInfant ? infant : null,
          },
        ],
      },
      ...access,
    }),
  ]);
  if (!hasDocument) return refreshBooking(booking);
  try {
    await recordDocument(describeDocument(booking.pnr, uuid ?? '', values));
    await refreshBooking(booking);
  } catch (error) {
    logError('save advanced passenger information failed:', error);
    throw error;
  }
}
