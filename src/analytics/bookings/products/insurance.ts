/*
 * Lists each insurance of a booking as a product of its own. Names, policy number and provider
 * come from the booking's additional details, which are matched by item id, while the price comes
 * from the insurance itself. Empty positions are added for trains and hotels where the booking
 * calls for them.
 */
import type { Booking } from '@/data/bookings/state';

import {
  emptyTrainPlaces,
  getBookingType,
  getEmptyConnectionPlaces,
  getEmptyHotelPlaces,
} from './bookingType';
import { formatPrice } from './entry';
import type { Entry } from './entry';

/**
 * These three are keys to look up in the additional details, not values to send.
 */
const INSURANCE_PROVIDER_SYSTEM = 'provider_system';
const INSURANCE_DESCRIPTION = 'description';
const INSURANCE_POLICY_NUMBER = 'booking_reference';

/** All insurances of a booking share one set of details. */
function getInsuranceProducts({ ancillaryProduct, additionalDetails }: Booking) {
  const insuranceList = ancillaryProduct?.products?.filter(({ type }) => type === 'IN') ?? [];
  const items = new Set(insuranceList.map(({ itemId }) => itemId));
  // Keyed by name alone, so if two insurances have a detail with the same key, the later one is
  // used for both.
  const insuranceDetails =
    additionalDetails &&
    new Map(
      additionalDetails
        .filter(({ itemRef }) => items.has(itemRef))
        .map(({ key, value }) => [key, value]),
    );
  return { insuranceList, insuranceDetails };
}

export function populateInsuranceProducts(booking: Booking): Entry[] {
  const { insuranceList, insuranceDetails } = getInsuranceProducts(booking);
  // Gives an empty text if the booking has no details at all, but null if only this key is
  // missing.
  const detail = (key: string) => (insuranceDetails ? (insuranceDetails.get(key) ?? null) : '');
  // The case doesn't matter: "COMPREHENSIVE cover" counts. Any other description, or none, leads
  // to the variant "cancellation".
  const isComprehensive = detail(INSURANCE_DESCRIPTION)?.toLowerCase().includes('comprehensive');

  return insuranceList.map(({ priceWithCurrency }) => ({
    product_name: detail(INSURANCE_DESCRIPTION),
    product_id: detail(INSURANCE_POLICY_NUMBER),
    product_quantity: 1,
    product_price: priceWithCurrency === null ? null : formatPrice(priceWithCurrency),
    product_brand: detail(INSURANCE_PROVIDER_SYSTEM),
    product_category: 'insurance',
    product_variant: isComprehensive ? 'comprehensive' : 'cancellation',
    product_departure_date: null,
    ...(booking.inbound.length > 0 && { product_return_date: null }),
    ...emptyTrainPlaces,
    ...(getBookingType(booking) !== 'Hotels' && { product_train_numberofconnections: null }),
    ...getEmptyConnectionPlaces(booking),
    ...getEmptyHotelPlaces(booking),
  }));
}
