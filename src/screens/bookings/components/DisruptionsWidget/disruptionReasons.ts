/*
 * Turns the reason code of a disruption into a translated title and a TrainDisruption variant.
 * Both lookups first check whether the code is known, and each has its own fallback if it isn't.
 */
import type { TrainDisruptionProps } from '@/components/shared/TrainDisruption';
import { AOP } from '@/data/bookings/constants';
import { i18n } from '@/localisation';
import type { TranslationKey } from '@/localisation';

type Reason = (typeof AOP)[keyof typeof AOP];

/**
 * The Record type makes TypeScript demand an entry for each value of AOP, here and in the
 * variants. The table holds keys, not words, so a title is translated at the time of the call.
 */
const disruptionTitle: Record<Reason, TranslationKey> = {
  [AOP.PRR]: 'widgets.disruptions.trainCancelled',
  [AOP.CANCELLATION_PRR]: 'widgets.disruptions.trainCancelled',
  [AOP.DISRUPTION_PRR]: 'widgets.disruptions.travelAlert',
  [AOP.FREE_EXCHANGE]: 'widgets.disruptions.journeyOptions',
  [AOP.GOODWILL_GESTURE]: 'widgets.disruptions.journeyOptions',
  [AOP.GOODWILL_GESTURE_VOUCHER_B4DD]: 'widgets.disruptions.journeyOptions',
};

const disruptionVariants: Record<Reason, TrainDisruptionProps['variant']> = {
  [AOP.PRR]: 'error',
  [AOP.CANCELLATION_PRR]: 'error',
  [AOP.DISRUPTION_PRR]: 'warning',
  [AOP.FREE_EXCHANGE]: 'warning',
  [AOP.GOODWILL_GESTURE]: 'warning',
  [AOP.GOODWILL_GESTURE_VOUCHER_B4DD]: 'warning',
};

/** The service may send reasons that this version of the app doesn't know. */
const isKnown = (reason: string): reason is Reason => Object.hasOwn(disruptionTitle, reason);

export const getDisruptionTitle = (reason: string): string =>
  i18n.t(isKnown(reason) ? disruptionTitle[reason] : 'widgets.disruptions.travelAlert');

/**
 * Checking against the titles is enough here, because both tables have the same keys.
 */
export const getDisruptionVariant = (reason: string) =>
  isKnown(reason) ? disruptionVariants[reason] : 'error';
