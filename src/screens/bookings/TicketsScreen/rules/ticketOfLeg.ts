import { legsOf } from '@/data/bookings/rules';
import type { AddOnLeg, Booking, Leg, Product, Ticket } from '@/data/bookings/state';

type TicketNumber = Pick<Ticket, 'ticketNumber'>;

/** The train itself, or the connecting local one stored with it. */
const getTravelledLeg = (leg: Leg, isABS: boolean): AddOnLeg | null => (isABS ? leg.addOnLeg : leg);

/** The seat that a ticket is for. After an exchange, the seat given up can have the same number. */
export const getProductsBasedOnTicket = (
  leg: Leg,
  { ticketNumber }: TicketNumber,
  isABS: boolean,
): Product | undefined =>
  getTravelledLeg(leg, isABS)?.products?.find(
    place => place.ticketNumber === ticketNumber && !place.isCancelled,
  );

/** The main train, even if the ticket is for the connecting one. */
export const getLegFromTicketNumber = (
  booking: Booking,
  ticket: TicketNumber,
  isABS: boolean,
): Leg | undefined => legsOf(booking).find(leg => getProductsBasedOnTicket(leg, ticket, isABS));
