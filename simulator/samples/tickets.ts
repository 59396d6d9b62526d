import { toBuffer } from 'bwip-js/node';

import { hasMissingPassengerInformation, isABSLeg, isCRTrain, legsOf } from '@/data/bookings/rules';
import type { AddOnLeg, Booking, Product, Ticket } from '@/data/bookings/state';

/**
 * Square pictures are shown at their own size and include a light margin. Wide ones fill the
 * ticket.
 */
const SQUARE = { bcid: 'azteccode', scale: 4, padding: 2 };
const WIDE = { bcid: 'pdf417', scale: 2, columns: 4 };

/**
 * The mobile tickets of a booking: one for each seat on a train or connecting train. Passengers
 * with missing information get none.
 */
export function drawTickets(booking: Booking): Promise<Ticket[]> {
  const trains = legsOf(booking).flatMap(leg => (leg.addOnLeg ? [leg, leg.addOnLeg] : [leg]));
  const owing = (booking.passengers ?? [])
    .filter(hasMissingPassengerInformation)
    .map(({ id }) => id);
  return Promise.all(
    trains.flatMap(train =>
      (train.products ?? [])
        .filter(
          ({ isCancelled, passengerId }) => !isCancelled && !owing.includes(passengerId ?? ''),
        )
        .map(place => drawTicket(booking.reference, train, place)),
    ),
  );
}

/**
 * What the gate reads from a barcode: booking, ticket, train, passenger, stations, departure and
 * seat. The picture also contains it as text, so that a test can read what is on the screen.
 */
export function readBarcode(picture: string): string {
  const bytes = Buffer.from(picture, 'base64');
  // The name of a PNG's last block, and its checksum. Whatever follows isn't drawn.
  return bytes.subarray(bytes.lastIndexOf('IEND') + 8).toString();
}

async function drawTicket(reference: string, train: AddOnLeg, place: Product): Promise<Ticket> {
  const barcodeString = [
    reference,
    place.ticketNumber,
    train.serviceName,
    `${place.passenger?.lastName}/${place.passenger?.firstName}`,
    `${train.origin?.uic}-${train.destination?.uic}`,
    train.timing?.isoDate,
    place.seat ? `${place.seat.carriage}/${place.seat.seatNumber}` : '',
  ].join('|');
  const picture = await toBuffer({
    ...(isCRTrain(train) ? WIDE : SQUARE),
    text: barcodeString,
    backgroundcolor: 'FFFFFF',
  });
  const address = `https://tickets.example.com/${reference}/${place.ticketNumber}`;
  return {
    ticketNumber: place.ticketNumber ?? '',
    passengerId: place.passengerId ?? '',
    barcodeString,
    barcodeImage: Buffer.concat([picture, Buffer.from(barcodeString)]).toString('base64'),
    barcodeUrl: `${address}/code.png`,
    googlePassLink: `${address}/wallet`,
    passBookLink: `${address}/ticket.pkpass`,
    pdfLink: `${address}/ticket.pdf`,
    // Connecting local trains have no gates.
    checkIn: isABSLeg(train)
      ? null
      : { latestArrivalTime: 60, earliestArrivalTime: 90, gateCloseTime: 30 },
    readyToTravel: true,
    externalBookingReference: null,
  };
}
