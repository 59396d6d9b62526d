import type { AddOnLeg, Booking, Leg, Product } from '@/data/bookings/state';

/** Seats that were cancelled can't be changed or refunded again. */
export const givenUp = {
  isCancelled: true,
  isActive: false,
  canBeExchangedByCustomer: false,
  canBeUpgradedByCustomer: false,
  canBeCancelledByCustomer: false,
  canChangeMealByCustomer: false,
  canChangeSeatByCustomer: false,
  canChangeSeat: false,
  isCancelOFEActive: false,
  isRebookOFEActive: false,
  exchangeOverrideReason: null,
} satisfies Partial<Product>;

/** Changes the trains of both directions. */
export const changeLegs = (booking: Booking, change: (leg: Leg) => Leg): Booking => ({
  ...booking,
  outbound: booking.outbound.map(change),
  inbound: booking.inbound.map(change),
});

/** The seats on the trains, without those on connecting local trains. */
export const placesOf = ({ outbound, inbound }: Booking): Product[] =>
  [...outbound, ...inbound].flatMap(({ products }) => products ?? []);

const changeTrain = <Train extends AddOnLeg>(
  train: Train,
  change: (place: Product) => Product,
): Train => {
  const products = train.products?.map(change) ?? null;
  return {
    ...train,
    products,
    cancelled: products ? products.every(({ isCancelled }) => isCancelled) : train.cancelled,
  };
};

/** Changes seats on a train and its connecting one. A train without passengers is cancelled. */
export const changePlaces = (leg: Leg, change: (place: Product) => Product): Leg => ({
  ...changeTrain(leg, change),
  addOnLeg: leg.addOnLeg && changeTrain(leg.addOnLeg, change),
});
