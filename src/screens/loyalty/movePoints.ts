import type { ErrorLike } from '@apollo/client';
import { CombinedGraphQLErrors } from '@apollo/client/errors';

import { dispatch, getState, saveState } from '@/core/store/access';
import { explainFailure, makeSure, UnknownOutcome } from '@/data/clients';
import { pointsConfirmed, pointsSent } from '@/data/customer/actions';
import type { UnconfirmedPoints } from '@/data/customer/state';
import { i18n, type TranslationKey } from '@/localisation';

import type { PointsStatementItemFragment } from './documents/customerIdentity.generated';
import { getRewardPoints } from './PointsStatementScreen/statementItems';
import { readStatement } from './readStatement';

type Move = {
  points: number;
  send: () => Promise<{ hasMoved: boolean; error?: ErrorLike }>;
  /** Asked right before sending. Whoever has left by then has changed their mind. */
  isWanted: () => boolean;
};

export type MoveOutcome =
  | { state: 'moved' | 'stopped' }
  /** The previous points had left after all, so nothing was sent this time. */
  | { state: 'movedBefore'; points: number }
  | { state: 'failed'; error?: unknown };

/** What the member is told. */
export function describeMove(
  outcome: MoveOutcome,
  texts: { moved: TranslationKey; failed: TranslationKey },
): string {
  if (outcome.state === 'failed') return i18n.t(explainFailure(outcome.error, texts.failed));
  if (outcome.state !== 'movedBefore') return i18n.t(texts.moved);
  return i18n.t('club.sharePoints.hadLeft', { points: outcome.points });
}

const countMoves = (statement: PointsStatementItemFragment[], points: number) =>
  statement.filter(entry => getRewardPoints(entry) === -points).length;

async function makeMove(
  { points, send, isWanted }: Move,
  customerId: string,
  unconfirmed: UnconfirmedPoints | undefined,
): Promise<MoveOutcome> {
  const statement = await readStatement(customerId).catch((error: unknown) => {
    throw unconfirmed ? new UnknownOutcome() : error;
  });
  if (unconfirmed && countMoves(statement, unconfirmed.points) > unconfirmed.entriesBefore) {
    dispatch(pointsConfirmed({ customerId }));
    return { state: 'movedBefore', points: unconfirmed.points };
  }
  if (!isWanted()) return { state: 'stopped' };

  const entriesBefore = countMoves(statement, points);
  dispatch(pointsSent({ customerId, points, entriesBefore }));
  void saveState();
  const answer = await makeSure(
    async () => {
      const { hasMoved, error } = await send();
      if (error && !hasMoved && !CombinedGraphQLErrors.is(error)) throw error;
      return { hasMoved, error };
    },
    async () => countMoves(await readStatement(customerId), points) > entriesBefore,
  );
  dispatch(pointsConfirmed({ customerId }));
  return answer?.hasMoved === false ? { state: 'failed', error: answer.error } : { state: 'moved' };
}

let previous: Promise<unknown> = Promise.resolve();

/**
 * Takes points out of the signed-in member's account. Nobody gives them back, so they must never
 * leave twice: they are remembered until the service has confirmed what became of them, and the
 * statement is asked about them before any others are sent. Never fails.
 */
export function movePoints(move: Move): Promise<MoveOutcome> {
  // Read at the press, not after the previous points have left: whoever presses again while those are
  // under way wants them to leave, not more of them.
  const { account, unconfirmedPoints } = getState().user;
  const customerId = account?.customerId ?? '';
  const outcome = previous
    .then(() => makeMove(move, customerId, unconfirmedPoints[customerId]))
    .catch((error: unknown): MoveOutcome => ({ state: 'failed', error }));
  previous = outcome;
  return outcome;
}
