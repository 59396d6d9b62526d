/*
 * Marks a passenger of a stored booking as having a travel document, once the booking, a document
 * number and the passenger are all found.
 */
import { makeBookings } from '../bookings';
import { changePassenger } from '../bookings/passengers';
import { isRecord, nothing, readJson } from '../exchange';
import type { Answer } from '../exchange';
import type { Service } from '../service';

const refused: Answer = { status: 400 };

/** Only keeps the fact that there is a document, not its data. */
export const recordTravelDocument: Service = ({ body }, world) => {
  const content = readJson(body);
  // Anything malformed becomes an empty document, which is refused below for lack of a number.
  const document = isRecord(content) && isRecord(content.passenger) ? content.passenger : {};
  const record = world
    .part(makeBookings)
    .get(String(isRecord(content) && content.bookingReference));
  if (!record || !document.documentNumber) return refused;
  const isKnown = changePassenger(record, ({ uuid }) => uuid === document.passengerUUID, {
    travelDocumentsCaptured: [{ captured: true, travelDocumentType: 'IDENTIFICATION_DOCUMENT' }],
  });
  // No passenger with this id in the booking is refused like a missing booking.
  return isKnown ? nothing : refused;
};
