import { Colours } from '@/components/shared/tokens';
import type { PointsStatementItemFragment } from '@/screens/loyalty/documents/customerIdentity.generated';

export type StatementItem = PointsStatementItemFragment;

const getTime = ({ createdAt }: StatementItem): number => Date.parse(createdAt ?? '') || 0;

const WEEK_MS = 7 * 24 * 60 * 60 * 1000;

export const isFromLastWeek = (item: StatementItem, now: Date): boolean =>
  now.getTime() - getTime(item) < WEEK_MS;

/** Newest first. Items of the same time keep the service's order. */
export const sortItems = (items: readonly StatementItem[]): StatementItem[] =>
  [...items].sort((one, other) => getTime(other) - getTime(one));

/** Some transactions only have a total, which then counts as reward points. */
export const getRewardPoints = ({ rewardPoints, points }: StatementItem) => rewardPoints || points;

const { ErrorRed, SuccessGreen } = Colours.Messaging;

/** Points with their sign, and the colour of a gain or a loss. */
export const describePoints = (points: number) => ({
  text: points > 0 ? `+${points}` : String(points),
  colour: points < 0 ? ErrorRed : SuccessGreen,
});
