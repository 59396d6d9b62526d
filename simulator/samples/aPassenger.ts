/*
 * Creates a passenger from a position in the booking, with a wish laid over the defaults. The same
 * position gives the same person each time, so samples stay stable between runs.
 */
import type { BookingPassenger } from '@/data/bookings/state';

/**
 * After the ninth name the list starts again: position 9 is Nora once more.
 */
const NAMES = [
  ['Nora', 'Whitcombe'],
  ['Tomas', 'Verhaege'],
  ['Amélie', 'Doucet'],
  ['Jonas', 'Reinholt'],
  ['Priya', 'Marwell'],
  ['Daan', 'Hoekema'],
  ['Sofie', 'Lindqvist'],
  ['Owen', 'Tredwell'],
  ['Ines', 'Carvalho'],
] as const;

/** An adult with complete details and a travel document. The index determines name and number. */
export function aPassenger(wish: Partial<BookingPassenger>, position: number): BookingPassenger {
  const [firstName, lastName] = NAMES[position % NAMES.length] ?? NAMES[0];
  // Position 0 gives 7700900110. Adding 10 keeps the ending at two digits up to position 89.
  const number = `77009001${String(position + 10)}`;
  // The email follows the name from the list, not one in the wish. NFD splits é into e and an
  // accent, which \W then removes: Amélie becomes amelie.
  return {
    id: `passenger_${position + 1}`,
    uuid: `5201-7734-${String(position + 1).padStart(4, '0')}`,
    firstName,
    lastName,
    type: 'AD',
    email: `${firstName.normalize('NFD').replace(/\W/g, '').toLowerCase()}@example.com`,
    phoneNumber: `44${number}`,
    disabilityType: 'NH',
    loyaltyNumber: null,
    infant: null,
    loyaltyTier: null,
    detailsCaptured: 'CAPTURED',
    travelDocumentsRequired: [{ required: true, travelDocumentType: 'IDENTIFICATION_DOCUMENT' }],
    travelDocumentsCaptured: [{ captured: true, travelDocumentType: 'IDENTIFICATION_DOCUMENT' }],
    unformattedPhoneNumber: { countryCode: '+44', number },
    ...wish,
  };
}
