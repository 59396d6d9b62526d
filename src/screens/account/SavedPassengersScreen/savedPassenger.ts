/*
 * Defines what a saved passenger is and how its details are checked, with the types derived from
 * the schema so the two can't drift apart.
 */
import { object, string } from 'yup';
import type { InferType } from 'yup';

import { personName } from '@/data/passengerInformation/fields';
import type { FormErrors } from '@/localisation';

type Messages = FormErrors['savedPassengersVireo.errors'];

export const savedPassengerSchema = (messages: Messages) =>
  object({
    firstName: personName(messages.firstName),
    lastName: personName(messages.lastName),
    email: string().trim().required(messages.email.enter).email(messages.email.invalid),
    phone: object({ countryCode: string().defined(), number: string().defined() }),
    /** Without the digits that all numbers start with. */
    membershipNumber: string().defined(),
  });

export type PassengerDetails = InferType<ReturnType<typeof savedPassengerSchema>>;
export type SavedPassenger = PassengerDetails & { id: string };

/**
 * Counts on within the module, so ids run "1", "2" and start over with the app.
 */
let lastId = 0;

/** Differs from all others for as long as the app runs. */
export const makePassengerId = () => String(++lastId);

export function getPassengerInitials(
  passenger?: Pick<SavedPassenger, 'firstName' | 'lastName'>,
): string {
  // Destructuring takes the first whole character, or undefined from an empty name: zoë Ashgrove
  // gives zA.
  const [first] = passenger?.firstName ?? '';
  const [last] = passenger?.lastName ?? '';
  return first && last ? first + last : 'N/A';
}
