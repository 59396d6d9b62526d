/*
 * Gathers the entries of trains, insurance and hotels, in that order, and turns them into one list
 * per property, together with the total quantity.
 */
import type { Booking } from '@/data/bookings/state';

import { PRODUCT_LISTS } from './entry';
import type { ListName } from './entry';
import { populateHotelsProducts } from './hotels';
import { populateInsuranceProducts } from './insurance';
import { populateTrainsProducts } from './trains';

/** All products of a booking, as one list per property. */
export function getProductInfo(booking: Booking) {
  const entries = [
    ...populateTrainsProducts(booking),
    ...populateInsuranceProducts(booking),
    ...populateHotelsProducts(booking),
  ];
  // Only undefined is left out. Null must stay, because it holds the position of a product that
  // lacks the property.
  const valuesOf = (name: ListName) =>
    entries.map(entry => entry[name]).filter(value => value !== undefined);

  return {
    products_count: entries.reduce((sum, { product_quantity = 0 }) => sum + product_quantity, 0),
    ...Object.fromEntries(PRODUCT_LISTS.map(name => [name, valuesOf(name)])),
  };
}
