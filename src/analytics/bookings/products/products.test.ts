/*
 * Checks the product lists of whole bookings, made from samples with only the relevant parts
 * changed. The cases go from trains, with changes, cancellations and several passengers, to stays
 * without trains and insurance. Because the lists are parallel, the expectations also show which
 * product leaves a null and when a list stays empty.
 */
import { getProductInfo } from '.';
import { aBooking } from '../../../../simulator/samples/aBooking';
import { aHotelStay } from '../../../../simulator/samples/aHotelStay';
import { aLeg } from '../../../../simulator/samples/aLeg';

/**
 * The item id must equal the `itemRef` used in `details` below, or the insurance would find none
 * of its details.
 */
const insurance = {
  ancillaryProduct: {
    products: [{ type: 'IN', itemId: 'item-1', currency: 'GBP', priceWithCurrency: 9.5 }],
  },
};

/**
 * Each argument is the type of one room, so a type given twice means two rooms of it. The stay
 * runs from 10 to 12 July.
 */
const aStay = (...rooms: string[]) => {
  const stay = aHotelStay(0);
  return {
    ...stay,
    checkInDate: '2023-07-10',
    numberOfNights: 2,
    hotelInfo: stay.hotelInfo && {
      ...stay.hotelInfo,
      rooms: rooms.map(roomType => ({ roomType })),
    },
  };
};

it('lists a return journey, with one position for each way', () => {
  const booking = aBooking({
    outbound: [aLeg({ to: 'brussels' })],
    inbound: [aLeg({ from: 'brussels', to: 'london', products: [{ priceWithCurrency: 61.5 }] })],
  });
  // Read from the sample legs, so the test doesn't depend on the dates that the samples use.
  const dates = [booking.outbound, booking.inbound].map(([leg]) => leg?.timing?.departureDate);

  // Each way fills only its own date and leaves null in the other list. With one leg each way
  // there is no change of trains, so the connection lists have no positions at all.
  expect(getProductInfo(booking)).toMatchObject({
    products_count: 2,
    product_name: ['7015400 - 8814001:adult', '8814001 - 7015400:adult'],
    product_quantity: [1, 1],
    product_price: ['78.00', '61.50'],
    product_brand: ['CV', 'CV'],
    product_variant: ['outbound', 'inbound'],
    product_departure_date: [dates[0], null],
    product_return_date: [null, dates[1]],
    product_train_route: ['london route', 'london route'],
    product_train_numberofconnections: [1, 1],
    product_train_connectioncode: [],
    product_hotel_starrating: [],
  });
});

it('says where trains are changed, and who operates the other one', () => {
  // Only outbound legs are given, so this is a single journey with one change, in Brussels.
  const outbound = [
    aLeg({ to: 'brussels' }),
    aLeg({
      from: 'brussels',
      to: 'cologne',
      serviceType: { code: 'TH', name: 'Example (VERDEL) Rail' },
    }),
  ];

  // The first leg gives the station of the change and the second the other operator, with null in
  // the opposite list. The name is recognised by "(VERDEL)" in any case and shortened. Without a
  // way back, return dates get no positions.
  expect(getProductInfo(aBooking({ outbound }))).toMatchObject({
    product_train_connectioncode: ['8814001', null],
    product_train_connectionoperator: [null, 'Verdel'],
    product_train_numberofconnections: [2, 2],
    product_train_route: ['london route', 'continent route'],
    product_return_date: [],
  });
});

it('counts a cancelled train only if the whole booking is cancelled', () => {
  const outbound = [aLeg({ cancelled: true }), aLeg()];
  // The same two legs are used both times, so only the timestamp of the booking can change the
  // number.
  const connections = (cancelledTimestamp: string | null) =>
    getProductInfo(aBooking({ outbound, cancelledTimestamp }));

  // The cancelled leg is still listed, which is why there are two positions, but each says that
  // one train is left.
  expect(connections(null)).toMatchObject({ product_train_numberofconnections: [1, 1] });
  expect(connections('2024-01-01T10:00:00Z')).toMatchObject({
    product_train_numberofconnections: [2, 2],
  });
});

it('the first passenger of a type stands for all, but each is counted', () => {
  // The two passengers without a type of their own are adults from the sample. At 78.00 each they
  // share one position with the price 156.00.
  const booking = aBooking({ passengers: [{}, {}, { type: 'CH' }] });
  expect(getProductInfo(booking)).toMatchObject({
    products_count: 3,
    product_quantity: [2, 1],
    product_price: ['156.00', '78.00'],
    product_train_passenger_type: ['adult', 'child'],
  });

  const withoutTheFirst = booking.outbound.map(leg => ({
    ...leg,
    products: leg.products?.slice(1) ?? null,
  }));
  expect(getProductInfo({ ...booking, outbound: withoutTheFirst })).toMatchObject({
    product_quantity: [1, 1],
    product_train_passenger_type: ['child'],
  });
});

it('lists a stay without trains by its types of room', () => {
  const hotels = [aStay('Double', 'Single', 'Double')];

  // A hotel without legs makes this a booking of type "Hotels", so the train lists have no
  // positions, not even empty ones. Rooms of the same type share one entry, yet `products_count`
  // adds up all three.
  expect(getProductInfo(aBooking({ outbound: [], hotels }))).toMatchObject({
    products_count: 3,
    product_name: ['Hôtel des Lampions:double', 'Hôtel des Lampions:single'],
    product_quantity: [2, 1],
    product_price: ['0.00', '0.00'],
    product_return_date: ['2023-07-12', '2023-07-12'],
    product_train_class: [],
    product_train_numberofconnections: [],
    product_hotel_destination_code: ['179898', '179898'],
    product_hotel_starrating: ['3', '3'],
  });
});

describe('insurance', () => {
  // Turns pairs of key and value into additional details that belong to the insurance above.
  const details = (...entries: [string, string][]) =>
    entries.map(([key, value]) => ({ key, value, itemRef: 'item-1' }));

  it('leaves positions for trains and hotels in a package', () => {
    // No provider is given among the details, so the brand of the insurance has to be null while
    // its name and id are filled.
    const booking = aBooking({
      isPackage: true,
      hotels: [aStay('Double')],
      additionalDetails: details(
        ['description', 'COMPREHENSIVE cover'],
        ['booking_reference', 'POL-1'],
      ),
      ...insurance,
    });

    // The positions are train, insurance and hotel. Each product has a null where only another one
    // has a value, such as the star rating of the train.
    expect(getProductInfo(booking)).toMatchObject({
      product_name: [expect.any(String), 'COMPREHENSIVE cover', 'Hôtel des Lampions:double'],
      product_id: ['7015400 - 8727100', 'POL-1', '30418'],
      product_brand: ['CV', null, 'hôtel des lampions'],
      product_variant: ['outbound', 'comprehensive', 'double'],
      product_price: ['78.00', '9.50', '0.00'],
      product_train_class: ['Standard', null, null],
      product_train_numberofconnections: [1, null, null],
      product_hotel_starrating: [null, null, '3'],
    });
  });

  it('has empty names if the booking has no details', () => {
    // The missing details give an empty name instead of null, and the variant falls back to
    // "cancellation". As this isn't a package, the star ratings have no positions either.
    expect(getProductInfo(aBooking({ additionalDetails: null, ...insurance }))).toMatchObject({
      product_name: [expect.any(String), ''],
      product_variant: ['outbound', 'cancellation'],
      product_hotel_starrating: [],
    });
  });
});
