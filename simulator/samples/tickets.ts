import { toBuffer } from 'bwip-js/node';

import { isABSLeg, legsOf } from '@/data/bookings/rules';
import type { AddOnLeg, Booking, Product, Ticket } from '@/data/bookings/state';

/** Dots for each square of the code: the tickets screen shows the picture at its own size. */
const SCALE = 4;

/** The mobile tickets of a booking: one for each place on a train or connecting train. */
export function drawTickets(booking: Booking): Promise<Ticket[]> {
  const trains = legsOf(booking).flatMap(leg => (leg.addOnLeg ? [leg, leg.addOnLeg] : [leg]));
  return Promise.all(
    trains.flatMap(train =>
      (train.products ?? [])
        .filter(({ isCancelled }) => !isCancelled)
        .map(place => drawTicket(booking.reference, train, place)),
    ),
  );
}

async function drawTicket(reference: string, train: AddOnLeg, place: Product): Promise<Ticket> {
  const barcodeString = [
    reference,
    place.ticketNumber,
    `${place.passenger?.lastName}/${place.passenger?.firstName}`,
    `${train.origin?.uic}-${train.destination?.uic}`,
    train.timing?.isoDate,
    place.seat ? `${place.seat.carriage}/${place.seat.seatNumber}` : '',
  ].join('|');
  const picture = await toBuffer({
    bcid: 'azteccode',
    text: barcodeString,
    scale: SCALE,
    backgroundcolor: 'FFFFFF',
  });
  const address = `https://tickets.example.com/${reference}/${place.ticketNumber}`;
  return {
    ticketNumber: place.ticketNumber ?? '',
    passengerId: place.passengerId ?? '',
    barcodeString,
    barcodeImage: picture.toString('base64'),
    barcodeUrl: `${address}/code.png`,
    googlePassLink: `${address}/wallet`,
    passBookLink: `${address}/ticket.pkpass`,
    pdfLink: `${address}/ticket.pdf`,
    // Connecting local trains have no gate.
    checkIn: isABSLeg(train)
      ? null
      : { latestArrivalTime: 60, earliestArrivalTime: 90, gateCloseTime: 30 },
    readyToTravel: true,
    externalBookingReference: null,
  };
}
