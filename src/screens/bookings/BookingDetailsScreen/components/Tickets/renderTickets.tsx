/*
 * Turns the legs of a booking into cards, group by group. It first finds the passengers with a
 * usable ticket, then those of them who belong on each leg, and a train with none gets no card. A
 * way back already covered by the card for the way out is left out. A local train attached to a
 * leg has a separate card, which doesn't depend on those passengers.
 */
import dayjs from 'dayjs';
import { Fragment } from 'react';

import { INBOUND } from '@/data/bookings/constants';
import type { JourneyDirection } from '@/data/bookings/constants';
import { hasSeat, isRunning, isTicketWithheld } from '@/data/bookings/rules';
import type { LegGroup } from '@/data/bookings/rules';
import type { AddOnLeg, Booking, BookingPassenger, Leg } from '@/data/bookings/state';
import {
  absHasOppositeLeg,
  getAbsProducts,
  getProducts,
  hasOppositeLeg,
  isShownWithWayOut,
} from '@/screens/bookings/rules/oppositeLegs';

import { Tickets } from './Tickets';
import type { TicketsProps } from './Tickets';

/**
 * Goes to each card unchanged through `...shared`, so a prop added here needs no other step to
 * arrive.
 */
type SharedProps = Pick<
  TicketsProps,
  'reference' | 'lastName' | 'searchType' | 'handleWebviewPostMessage'
>;

type RenderTicketsInput = SharedProps & {
  bookingDetails: Booking;
  legs: LegGroup[];
  /** Adds times and names, for passengers on separate trains. */
  showTicketInfo?: boolean;
  /** Adds a card for each local train from or to any Belgian station. */
  isABS?: boolean;
};

/** Leaves out passengers with missing information, since they can't use the ticket yet. */
function getTicketHolders({ passengers, tickets }: Booking): BookingPassenger[] {
  // Without tickets the set is empty, so nobody is a holder.
  const ids = new Set(tickets?.map(({ passengerId }) => passengerId));
  return (passengers ?? []).filter(
    passenger => ids.has(passenger.id) && !isTicketWithheld(passenger),
  );
}

/** A cancelled train still has its card, with everybody who had a seat. */
const getHoldersOnLeg = (leg: Leg, holders: BookingPassenger[]) =>
  (leg.products ?? [])
    .filter(({ passengerId }) => !isRunning(leg) || hasSeat(leg, passengerId))
    .flatMap(({ passengerId }) => holders.find(({ id }) => id === passengerId) ?? []);

/**
 * Ines Carvalho becomes "Ines C", and a passenger with only the last name Okafor becomes "O".
 * Without a last name the passenger isn't listed.
 */
const listNames = (holders: BookingPassenger[]) =>
  holders
    .flatMap(({ firstName, lastName }) =>
      lastName ? [firstName, lastName.charAt(0)].filter(Boolean).join(' ') : [],
    )
    .join(', ');

/**
 * Needs both parts: `22:24` with `2027-03-09` gives "22:24 9 Mar". If one is missing, the empty
 * result makes the card hide its times and names.
 */
const writeTime = (time?: string | null, date?: string | null) =>
  time && date ? `${time} ${dayjs(date).format('D MMM')}` : '';

const describeTimes = ({ timing }: Leg) => ({
  departureDateTime: writeTime(timing?.departs, timing?.departureDate),
  arrivalDateTime: writeTime(timing?.arrives, timing?.arrivalDate),
});

/**
 * One card for each train that somebody has a ticket for. A return over the same route has one
 * card.
 */
export function renderTickets({
  bookingDetails,
  legs: groups,
  showTicketInfo = false,
  isABS = false,
  ...shared
}: RenderTicketsInput) {
  const holders = getTicketHolders(bookingDetails);

  const renderLeg = (leg: Leg, direction: JourneyDirection) => {
    // Without a product list even the local train is skipped. An empty list passes, so the local
    // train can still have its card.
    if (!leg.products) return null;
    // A train on the way out passes at once. Only one on the way back can be covered by another
    // card.
    const hasOwnCard = (train: AddOnLeg, isLocal = false) =>
      direction !== INBOUND || !isShownWithWayOut(train, bookingDetails, isLocal);

    const localTrain = isABS && leg.addOnLeg?.products?.length ? leg.addOnLeg : null;
    const holdersOnLeg = getHoldersOnLeg(leg, holders);
    // With `showTicketInfo` off, spreading `false` adds nothing, so the times stay undefined and
    // the card leaves out the block.
    const card = {
      ...shared,
      ...(showTicketInfo && describeTimes(leg)),
      direction,
      passengerNames: listNames(holdersOnLeg),
    };
    // The local train's card ignores `holdersOnLeg`, so it appears even while the passengers still
    // owe details.
    return (
      <>
        {holdersOnLeg.length > 0 && hasOwnCard(leg) && (
          <Tickets
            {...card}
            activeLeg={leg}
            products={getProducts(leg, bookingDetails, direction)}
            returnTrip={hasOppositeLeg(leg, bookingDetails, direction)}
          />
        )}
        {localTrain && hasOwnCard(localTrain, true) && (
          <Tickets
            {...card}
            isABS
            activeLeg={{ ...localTrain, addOnLeg: null }}
            products={getAbsProducts(localTrain, bookingDetails, direction)}
            returnTrip={absHasOppositeLeg(localTrain, bookingDetails, direction)}
          />
        )}
      </>
    );
  };

  // The position is part of the key because one direction can have several legs.
  return groups.map(({ direction, legs }) =>
    legs.map((leg, index) => (
      <Fragment key={`${direction}-${index}`}>{renderLeg(leg, direction)}</Fragment>
    )),
  );
}
