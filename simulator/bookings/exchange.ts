import type { AddOnLeg, Booking, Leg, Product } from '@/data/bookings/state';

import { days } from '../samples/durations';
import { changeLegs, changePlaces } from './places';

export const addDays = (date: string | null | undefined, count: number): string =>
  new Date(Date.parse(date ?? '') + days(count)).toISOString().slice(0, 10);

const onLaterDay = <Train extends AddOnLeg>(train: Train, count: number): Train => ({
  ...train,
  timing: train.timing && {
    ...train.timing,
    departureDate: addDays(train.timing.departureDate, count),
    arrivalDate: addDays(train.timing.arrivalDate, count),
    isoDate: `${addDays(train.timing.departureDate, count)}${train.timing.isoDate?.slice(10)}`,
  },
});

export const isExchangeable = ({ canBeExchangedByCustomer }: Product) => canBeExchangedByCustomer;

/** Removes everything about a disruption. */
const renew = (place: Product): Product => ({
  ...place,
  isCancelled: false,
  isRebookOFEActive: false,
  exchangeOverrideReason: null,
});

/** Moves the train to a later day, for passengers who still have a seat on it. */
const postponeLeg = (leg: Leg, count: number): Leg =>
  leg.products?.some(isExchangeable)
    ? changePlaces(
        {
          ...onLaterDay(leg, count),
          addOnLeg: leg.addOnLeg && onLaterDay(leg.addOnLeg, count),
        },
        place => (isExchangeable(place) ? renew(place) : place),
      )
    : leg;

export const postpone = (booking: Booking, count: number): Booking =>
  changeLegs(booking, leg => postponeLeg(leg, count));
