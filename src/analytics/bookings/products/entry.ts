/** Parallel lists: the same position always belongs to the same product. */
export const PRODUCT_LISTS = [
  'product_name',
  'product_id',
  'product_quantity',
  'product_price',
  'product_brand',
  'product_category',
  'product_variant',
  'product_departure_date',
  'product_return_date',
  'product_train_class',
  'product_train_route',
  'product_train_origin_stationcode',
  'product_train_destination_stationcode',
  'product_train_number',
  'product_train_fbccode',
  'product_train_departuretime',
  'product_train_arrivaltime',
  'product_train_numberofconnections',
  'product_train_connectioncode',
  'product_train_connectionoperator',
  'product_train_tickettype',
  'product_train_passenger_type',
  'product_hotel_destination_code',
  'product_hotel_starrating',
  'product_hotel_promotion',
  'product_hotel_package_savings',
] as const;

export type ListName = (typeof PRODUCT_LISTS)[number];
/** What a product adds to the lists. Null adds an empty position, a missing field adds nothing. */
export type Entry = { [Name in ListName]?: string | number | null } & { product_quantity?: number };

/** A text with two decimals. */
export const formatPrice = (price: number) => price.toFixed(2);
