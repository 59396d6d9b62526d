/*
 * Passes the configured profile address and the goals reached on to the platform's A/B testing.
 */
import { CONDUCTRICS_URL } from '@/config/services';
import { abTesting } from '@/platform/abTesting';

export const setProfileUrlForABTesting = (): void => abTesting.setProfileUrl(CONDUCTRICS_URL);

export const sendGoalConversionToABTesting = (goal: string): Promise<boolean> =>
  abTesting.sendGoalReward(goal);
