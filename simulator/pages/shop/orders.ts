import { randomInt } from 'node:crypto';

import type { Customer } from '@/data/customer/state';

import type { Train } from '../../timetable';
import { travellerTypes } from './search';
import type { Search, TravellerType } from './search';

export type Name = { firstName: string; lastName: string };

/** The traveller's choices so far. */
export type Order = {
  search: Search;
  /** The customer who was signed in when the shop was opened. */
  customer?: Customer;
  outbound: Train;
  inbound?: Train;
  /** In the order of the passengers. */
  names: Name[];
  email: string;
  /** The booking reference, once the order is paid. */
  reference?: string;
};

/**
 * By the number in the shop's addresses. Private pages store no cookies, and only the first page is
 * told who is signed in.
 */
export const makeOrders = () => new Map<string, Order>();

export function addOrder(orders: Map<string, Order>, order: Order): string {
  const number = String(randomInt(100_000, 1_000_000));
  orders.set(number, order);
  return number;
}

/** In the market's currency. Passes and points leave nothing to pay. */
export const getFare = ({ price }: Train, type: TravellerType, { pays }: Search): number =>
  pays === 'card' ? Math.round(price * travellerTypes[type].fare) : 0;

/** The price of a ticket that is paid with points. */
export const getPoints = ({ price }: Train): number => price * 10;

export const getTotal = ({ search, outbound, inbound }: Order): number =>
  [outbound, inbound]
    .flatMap(train => (train ? search.party.map(type => getFare(train, type, search)) : []))
    .reduce((sum, fare) => sum + fare, 0);
