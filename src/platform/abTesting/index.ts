/*
 * Keeps one profile address in memory and posts goal rewards to it. The first address set stays
 * for the life of the module; until then a goal is only recorded and reported as accepted.
 */
import { record } from '../recorder';
import type { ABTesting } from './contract';

let profileUrl: string | undefined;

export const abTesting: ABTesting = {
  setProfileUrl: url => {
    if (profileUrl !== undefined) {
      console.warn('The A/B-testing profile address is already set');
      return;
    }
    profileUrl = url;
  },
  sendGoalReward: async goal => {
    if (!profileUrl) {
      record('abTesting', 'goal', { goal });
      return true;
    }
    // An HTTP error status resolves to false, but a network failure rejects, so callers have to
    // handle both.
    const answer = await fetch(profileUrl, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify({ goal }),
    });
    return answer.ok;
  },
};
