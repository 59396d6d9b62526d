import { AOP, STATION_UIC_CODES } from '../constants';
import type { AddOnLeg, Leg, Product } from '../state';

type Station = { uic: string | null } | null;
type Absent = null | undefined;

const isStation = (station: Station | undefined, ...codes: number[]) =>
  codes.includes(Number.parseInt(station?.uic ?? '', 10));

const touches = (leg: AddOnLeg | Absent, ...codes: number[]) =>
  isStation(leg?.origin, ...codes) || isStation(leg?.destination, ...codes);

export const isCVTrain = (leg: AddOnLeg | Absent) => leg?.serviceType?.code === 'CV';

/** Trains of the red fleet. */
export const isCRTrain = (leg: AddOnLeg | Absent) => leg?.serviceType?.code === 'CR';

export const hasCVLeg = (legs: readonly Leg[] | Absent) => legs?.some(isCVTrain) ?? false;

export const isAmsLeg = (leg: AddOnLeg | Absent) => touches(leg, STATION_UIC_CODES.amsterdam);

export const isAmsRotLeg = (legs: readonly Leg[] | Absent) =>
  legs?.some(leg => touches(leg, STATION_UIC_CODES.amsterdam, STATION_UIC_CODES.rotterdam)) ??
  false;

/** The far end of a connecting local train. Products have an origin too. */
export const isAbsOrigin = (place: { origin: Station } | Absent) =>
  isStation(place?.origin, STATION_UIC_CODES.anyBelgianStation);

export const isABSLeg = (leg: AddOnLeg | Absent) =>
  touches(leg, STATION_UIC_CODES.anyBelgianStation);

export const hasABS = (legs: readonly Leg[] | Absent) =>
  legs?.some(leg => isABSLeg(leg.addOnLeg)) ?? false;

const CANCELLED_BY_OPERATOR: readonly string[] = [AOP.CANCELLATION_PRR, AOP.PRR];

const isWithdrawn = ({ exchangeOverrideReason }: Product) =>
  CANCELLED_BY_OPERATOR.includes(exchangeOverrideReason ?? '');

/**
 * Cancelled by the operator for everyone who still had a seat. A leg without known products isn't.
 */
export function isAOPCancelled(leg: AddOnLeg | Absent): boolean {
  const products = leg?.products;
  if (!products?.every(product => product.isCancelled || isWithdrawn(product))) return false;
  return products.length === 0 || products.some(isWithdrawn);
}

/** Whether it can be taken: nobody has cancelled it, neither the travellers nor the operator. */
export const isRunning = (leg: AddOnLeg) => !leg.cancelled && !isAOPCancelled(leg);

const isDisruptedProduct = ({ isRebookOFEActive, exchangeOverrideReason }: Product) =>
  Boolean(isRebookOFEActive) || Boolean(exchangeOverrideReason);

export const isDisruptedLeg = (leg: AddOnLeg) => leg.products?.some(isDisruptedProduct) ?? false;

/** Cancelled by its travellers, and not by the operator, whose offers they still need to see. */
export const isGivenUp = (leg: AddOnLeg) => Boolean(leg.cancelled) && !isDisruptedLeg(leg);

/** Whether the passenger still travels on this train. */
export const hasSeat = ({ products }: AddOnLeg, passengerId: string | null) =>
  products?.some(place => place.passengerId === passengerId && !place.isCancelled) ?? false;
