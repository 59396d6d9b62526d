import { dispatch, getState, saveState } from '@/core/store/access';
import { explainFailure, makeSure, Refusal, UnknownOutcome } from '@/data/clients';
import { pointsConfirmed, pointsSent } from '@/data/customer/actions';
import { i18n } from '@/localisation';
import type { TranslationKey } from '@/localisation';

import type { PointsStatementItemFragment } from './documents/customerIdentity.generated';
import { getRewardPoints } from './PointsStatementScreen/statementItems';
import { readStatement } from './readStatement';

type Move = {
  points: number;
  /** Fails unless the service says that they have left. */
  send: () => Promise<void>;
  /** The points that were under way when the form opened. */
  earlier?: PointsUnderWay;
};

/** `movedBefore`: the previous points had left after all, so nothing was sent this time. */
export type MoveOutcome =
  | { state: 'moved' | 'movedBefore'; points: number }
  | { state: 'failed'; error?: unknown };

export type PointsUnderWay = Promise<MoveOutcome>;

/** What the member is told. */
export function describeMove(
  outcome: MoveOutcome,
  texts: { moved: TranslationKey; failed: TranslationKey },
): string {
  if (outcome.state === 'failed') return i18n.t(explainFailure(outcome.error, texts.failed));
  if (outcome.state === 'moved') return i18n.t(texts.moved);
  return i18n.t('club.sharePoints.hadLeft', { points: outcome.points });
}

const countMoves = (statement: PointsStatementItemFragment[], points: number) =>
  statement.filter(entry => getRewardPoints(entry) === -points).length;

async function makeMove({ points, send }: Move, customerId: string): Promise<MoveOutcome> {
  const unconfirmed = getState().user.unconfirmedPoints[customerId];
  const statement = await readStatement(customerId).catch((error: unknown) => {
    throw unconfirmed ? new UnknownOutcome() : error;
  });
  if (unconfirmed && countMoves(statement, unconfirmed.points) > unconfirmed.entriesBefore) {
    dispatch(pointsConfirmed({ customerId }));
    return { state: 'movedBefore', points: unconfirmed.points };
  }

  const entriesBefore = countMoves(statement, points);
  dispatch(pointsSent({ customerId, points, entriesBefore }));
  void saveState();
  const haveLeft = async () => countMoves(await readStatement(customerId), points) > entriesBefore;
  try {
    await makeSure(send, haveLeft);
  } catch (error) {
    // After any other error a slow service may still send them.
    if (error instanceof Refusal) dispatch(pointsConfirmed({ customerId }));
    throw error;
  }
  dispatch(pointsConfirmed({ customerId }));
  return { state: 'moved', points };
}

/** By customer. */
const underWay = new Map<string, PointsUnderWay>();

const getCustomerId = () => getState().user.account?.customerId ?? '';

/**
 * For a form that opens: whoever has left another one, and comes back to send the points again, may
 * not see the message that they have left meanwhile.
 */
export const findPointsUnderWay = () => underWay.get(getCustomerId());

/**
 * Takes points out of the signed-in member's account. Nobody gives them back, so they must never
 * leave twice: they are remembered until the service has confirmed what became of them, and the
 * statement is asked about them before any others are sent. Never fails.
 */
export function movePoints(move: Move): Promise<MoveOutcome> {
  const customerId = getCustomerId();
  const previous = underWay.get(customerId) ?? move.earlier;
  const follow = async (): Promise<MoveOutcome> => {
    const before = await previous;
    // Whoever presses again while points are under way wants those to leave, not more of them.
    if (before && before.state !== 'failed') return { ...before, state: 'movedBefore' };
    return makeMove(move, customerId);
  };
  const outcome = follow().catch((error: unknown): MoveOutcome => ({ state: 'failed', error }));
  underWay.set(customerId, outcome);
  void outcome.then(() => underWay.get(customerId) === outcome && underWay.delete(customerId));
  return outcome;
}
