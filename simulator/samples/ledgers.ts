/*
 * Makes up a history of journeys and rewards whose points add up exactly to a given balance,
 * newest entry first.
 */
import type { LedgerEntry } from '../customerIdentity/ledgerEntry';
import { days } from './durations';

/** Divides a total into whole numbers of different size. */
function divide(total: number, count: number): number[] {
  // The weights repeat as 2, 5, 3, 6, 4.
  const weights = Array.from({ length: count }, (_, index) => 2 + ((index * 3) % 5));
  const sum = weights.reduce((one, other) => one + other, 0);
  const shares = weights.map(weight => Math.floor((total * weight) / sum));
  const rest = total - shares.reduce((one, other) => one + other, 0);
  // Rounding down loses a few points, and the first share takes them. 103 over five gives 10, 25,
  // 15, 30 and 20, and the missing 3 make the first 13.
  return shares.map((share, index) => (index === 0 ? share + rest : share));
}

const REWARD = 200;

type Balance = { rewardPoints: number; statusPoints: number };

/** Past journeys and rewards that add up to this balance. Every fifth entry is a reward. */
export function openLedger(balance: Balance, entries: number, now: Date): LedgerEntry[] {
  const rewards = Math.floor(entries / 5);
  const journeys = entries - rewards;
  // Journeys must also earn what the rewards spend. For 1000 points and five entries, four
  // journeys share 1200 and one reward takes 200.
  const rewardPoints = divide(balance.rewardPoints + rewards * REWARD, journeys);
  const statusPoints = divide(balance.statusPoints, journeys);
  return Array.from({ length: entries }, (_, index): LedgerEntry => {
    const at = now.getTime() - days(9 + index * 12);
    // Skips the rewards when picking a share: entry 5 follows one reward, so it takes share 4.
    const rewardsBefore = Math.floor(index / 5);
    if (index % 5 === 4) return { kind: 'spent', at, rewardPoints: -REWARD, statusPoints: 0 };
    return {
      kind: 'journey',
      at,
      bookingReference: `LDG${String(index).padStart(3, '0')}`,
      rewardPoints: rewardPoints[index - rewardsBefore],
      statusPoints: statusPoints[index - rewardsBefore],
    };
  });
}
