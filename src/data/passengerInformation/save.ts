import type { DateParts } from '@/components/shared/CorvantaDOBInput';
import { ADV_PAX_INFO_URL } from '@/config/services';
import { logError } from '@/core/services/logError';
import { dispatch } from '@/core/store/access';
import type { BookingRequest } from '@/data/bookings/actions';
import {
  GetBookingAccessTokenDocument,
  GetTicketsDocument,
} from '@/data/bookings/documents/gateway.generated';
import { findDetails } from '@/data/bookings/requests';
import { addTicketsToBooking } from '@/data/bookings/slice';
import type { BookingPassenger } from '@/data/bookings/state';
import { fetchBookingDetails } from '@/data/bookings/thunks';
import { apiClient, apolloClient } from '@/data/clients';

import {
  DeleteInfantDocument,
  UpdatePassengersAdditionalDetailsDocument,
} from './documents/gateway.generated';
import type { APIFormValues } from './formValues';

/** Returns the request options that let us change the booking. */
async function openBooking({ pnr, lastName }: BookingRequest) {
  const { data } = await apolloClient.mutate({
    mutation: GetBookingAccessTokenDocument,
    variables: { reference: pnr, lastName },
  });
  const token = data?.bookingLogin?.booking?.accessToken;
  if (!token) throw new Error('The answer holds no access token.');
  return { context: { headers: { authorization: `Bearer ${token}` } } };
}

/** Any passenger's last name opens the booking. */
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

/** The format of the travel document service. */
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

/** Stores the tickets that have become available, and the booking as it is now. */
async function refreshBooking(booking: BookingRequest): Promise<void> {
  const { data, error } = await apolloClient.mutate({
    mutation: GetTicketsDocument,
    variables: { reference: booking.pnr, lastName: booking.lastName },
    // Tickets are valid even if they come with an error.
    errorPolicy: 'all',
  });
  const tickets = data?.bookingLogin?.booking?.tickets ?? [];
  if (error && tickets.every(ticket => ticket === null)) throw error;
  if (tickets.length > 0) dispatch(addTicketsToBooking({ pnr: booking.pnr, tickets }));
  await dispatch(fetchBookingDetails(booking)).unwrap();
}

export type PassengerInformation = {
  booking: BookingRequest;
  passenger: BookingPassenger;
  values: APIFormValues;
  /** Whether the form asked for the travel document. */
  hasDocument: boolean;
  /** Whether the traveller removed an infant that was on the form. */
  isInfantRemoved: boolean;
};

/**
 * The passengers whose infant was sent. If that save failed, the stored booking doesn't show whether the
 * service has recorded the infant.
 */
const withSentInfant = new Set<string>();

async function hasRecordedInfant(booking: BookingRequest, passengerId: string): Promise<boolean> {
  await dispatch(fetchBookingDetails(booking)).unwrap();
  const passengers = findDetails(booking.pnr)?.passengers;
  return passengers?.some(({ id, infant }) => id === passengerId && infant) ?? false;
}

/**
 * Sends everything needed for a passenger's tickets, then stores them. If a step fails, the earlier
 * ones stay recorded, and it's safe to send everything again.
 */
export async function savePassengerInformation({
  booking,
  passenger,
  values,
  hasDocument,
  isInfantRemoved,
}: PassengerInformation): Promise<void> {
  const { email, mobileNumber, infant } = values;
  const { id, uuid } = passenger;
  const lastName = passenger.lastName ?? booking.lastName;
  const hasInfant = infant.firstName !== '' && infant.lastName !== '';
  const traveller = `${booking.pnr} ${id}`;
  const mustDelete =
    !hasInfant &&
    (isInfantRemoved || (withSentInfant.has(traveller) && (await hasRecordedInfant(booking, id))));
  const access = await openBooking(booking);
  if (hasInfant) withSentInfant.add(traveller);
  await Promise.all([
    mustDelete && deleteInfant({ ...booking, lastName, passengerId: id }),
    apolloClient.mutate({
      mutation: UpdatePassengersAdditionalDetailsDocument,
      variables: {
        bookingReference: booking.pnr,
        passengers: [
          {
            id,
            email,
            // A dial code on its own would overwrite the recorded number.
            phoneNumber: mobileNumber.number && mobileNumber.countryCode + mobileNumber.number,
            infant: hasInfant ? infant : null,
          },
        ],
      },
      ...access,
    }),
  ]);
  if (!hasInfant) withSentInfant.delete(traveller);
  if (!hasDocument) return refreshBooking(booking);
  try {
    await recordDocument(describeDocument(booking.pnr, uuid ?? '', values));
    await refreshBooking(booking);
  } catch (error) {
    logError('save advanced passenger information failed:', error);
    throw error;
  }
}
