import { DetailsCapturedEnum, TravelDocumentType } from '@/data/schema/gateway.generated';

import type { Booking, BookingPassenger } from '../state';
import { getAllActiveLegs } from './activeLegs';
import { isAOPCancelled } from './trains';

type Passenger = BookingPassenger | null | undefined;
type Passengers = readonly BookingPassenger[] | null | undefined;
type Details = Booking | null | undefined;

const isIdentification = ({
  travelDocumentType,
}: {
  travelDocumentType: TravelDocumentType | null;
}) => travelDocumentType === TravelDocumentType.IDENTIFICATION_DOCUMENT;

const mustSupplyDocument = (passenger: Passenger) =>
  passenger?.travelDocumentsRequired?.some(
    document => isIdentification(document) && document.required,
  ) ?? false;

const hasCaptureEntry = (passenger: Passenger, captured: boolean) =>
  passenger?.travelDocumentsCaptured?.some(
    document => isIdentification(document) && Boolean(document.captured) === captured,
  ) ?? false;

const areDetailsCaptured = ({ detailsCaptured }: BookingPassenger) =>
  detailsCaptured === DetailsCapturedEnum.CAPTURED;

/** A document is missing only if an entry says so. Without entries nothing is known. */
export const hasMissingAdvancePassengerInformation = (passenger: Passenger) =>
  mustSupplyDocument(passenger) && hasCaptureEntry(passenger, false);

export const hasSubmittedAdvancePassengerInformation = (passenger: Passenger) =>
  mustSupplyDocument(passenger) && hasCaptureEntry(passenger, true);

export function hasMissingPassengerInformation(passenger: Passenger): boolean {
  if (!passenger) return false;
  return hasMissingAdvancePassengerInformation(passenger) || !areDetailsCaptured(passenger);
}

/**
 * A ticket on the phone stays hidden only if the service itself says that something is missing. This
 * version may not know the codes of later years.
 */
export const isTicketWithheld = (passenger: BookingPassenger): boolean =>
  hasMissingAdvancePassengerInformation(passenger) ||
  passenger.detailsCaptured === DetailsCapturedEnum.NOT_CAPTURED ||
  passenger.detailsCaptured === DetailsCapturedEnum.PARTIAL;

/** Names one passenger of a booking. Not all of them have a `uuid`. */
export const getPassengerKey = ({ uuid, id }: BookingPassenger): string => uuid ?? id;

type Person = Pick<BookingPassenger, 'firstName' | 'lastName'>;

export const getPassengerName = ({ firstName, lastName }: Person): string =>
  [firstName, lastName].filter(Boolean).join(' ');

export const atLeastOnePassengerMustSupplyAPI = (passengers: Passengers) =>
  passengers?.some(mustSupplyDocument) ?? false;

export const countPassengersWithRequiredInformation = (passengers: Passengers) =>
  passengers?.filter(passenger => !hasMissingPassengerInformation(passenger)).length ?? 0;

export const atLeastOnePassengerHasRequiredInformation = (passengers: Passengers) =>
  countPassengersWithRequiredInformation(passengers) > 0;

export const allPassengersHaveRequiredInformation = (passengers: Passengers) =>
  atLeastOnePassengerHasRequiredInformation(passengers) &&
  countPassengersWithRequiredInformation(passengers) === passengers?.length;

export const atLeastOneButNotAllPassengersHaveRequiredInformation = (passengers: Passengers) =>
  atLeastOnePassengerHasRequiredInformation(passengers) &&
  !allPassengersHaveRequiredInformation(passengers);

/** Passengers with missing information come first. Otherwise the order stays. */
export const sortPassengersByWhoHasMissingInformation = (
  passengers: Passengers,
): BookingPassenger[] => [
  ...(passengers ?? []).filter(hasMissingPassengerInformation),
  ...(passengers ?? []).filter(passenger => !hasMissingPassengerInformation(passenger)),
];

/** The passengers who still travel: they have a valid seat on a train that runs. */
export function getValidPassengers(details: Details, now = new Date()): BookingPassenger[] {
  const places = (getAllActiveLegs(details, now) ?? [])
    .filter(leg => !isAOPCancelled(leg))
    .flatMap(leg => leg.products ?? [])
    .filter(product => !product.isCancelled);
  const travelling = new Set(places.map(({ passengerId }) => passengerId));
  return details?.passengers?.filter(({ id }) => travelling.has(id)) ?? [];
}

/** Those who can have a ticket: whoever still travels, or everybody once nobody does. */
export function getTicketHolders(details: Details): BookingPassenger[] {
  const travelling = getValidPassengers(details);
  return travelling.length > 0 ? travelling : (details?.passengers ?? []);
}

export type TravelDocsCount = { notCaptured: number; passengers: number };

/**
 * The count shown to the traveller uses only the first entry of each list, the identity document.
 */
function isFirstDocumentMissing(passenger: BookingPassenger): boolean {
  const requirement = passenger.travelDocumentsRequired?.[0];
  const capture = passenger.travelDocumentsCaptured?.[0];
  return Boolean(requirement?.required && capture && !capture.captured);
}

/** Null if no travelling passenger has missing information. */
export function countRequiredTravelDocs(
  details: Details,
  now = new Date(),
): TravelDocsCount | null {
  const passengers = getValidPassengers(details, now);
  const notCaptured = passengers.filter(
    passenger => isFirstDocumentMissing(passenger) || !areDetailsCaptured(passenger),
  ).length;
  return notCaptured > 0 ? { notCaptured, passengers: passengers.length } : null;
}
