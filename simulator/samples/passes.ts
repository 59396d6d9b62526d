/*
 * Creates travel passes with dates relative to today, one for each case a list of passes has to
 * show.
 */
import dayjs from 'dayjs';

import type { ProfileSubscription } from '@/data/customer/state';

/**
 * In days from today, negative for the past: from -170 to 12 is a pass with 12 days left.
 */
type Duration = { from: number; to: number };

const inDays = (days: number) => dayjs().add(days, 'day').format('YYYY-MM-DD');

/**
 * The number ends both references, so it must differ between passes: 19 gives VDPS19 and
 * VD-2209119.
 */
const aPass = (
  number: number,
  status: ProfileSubscription['status'],
  code: ProfileSubscription['code'],
  { from, to }: Duration,
): ProfileSubscription => ({
  bookingReference: `VDPS${number}`,
  travelPassReference: `VD-22091${number}`,
  startDate: inDays(from),
  endDate: inDays(to),
  status,
  code,
  price: 1290,
  currency: 'GBP',
});

/** Active, in its last month, and in each other state. */
export const passesInEachState = (): ProfileSubscription[] => [
  aPass(19, 'ACTIVE', 'VD_FP_12M', { from: -120, to: 245 }),
  aPass(20, 'ACTIVE', 'VD_PP_6M', { from: -170, to: 12 }),
  aPass(21, 'NOT_STARTED', 'VD_PP_12M', { from: 10, to: 375 }),
  aPass(22, 'PENDING_PAYMENT', 'VD_FP_6M', { from: 3, to: 185 }),
  aPass(23, 'EXPIRED', 'VD_FP_6M', { from: -240, to: -58 }),
  aPass(24, 'CANCELLED', 'VD_PP_6M', { from: -300, to: -118 }),
];
