import { getState } from '@/core/store/access';
import { explainFailure, makeSure, UnknownOutcome } from '@/data/clients';
import { i18n } from '@/localisation';
import type { TranslationKey } from '@/localisation';
import { showAlert } from '@/platform/alerts';

import { getRewardPoints, isFromLastWeek } from './PointsStatementScreen/statementItems';
import { readStatement } from './readStatement';

type Move = {
  points: number;
  /** Fails unless the service says that they have left. */
  send: () => Promise<void>;
};

export type MoveOutcome = { state: 'moved' } | { state: 'failed'; error?: unknown };

/** By the member herself, who needn't be told. */
type Cancelled = { state: 'cancelled' };

/** What the member is told. */
export function describeMove(
  outcome: MoveOutcome,
  texts: { moved: TranslationKey; failed: TranslationKey },
): string {
  if (outcome.state === 'moved') return i18n.t(texts.moved);
  // Whatever else is sent can be repeated safely, and the general text says so.
  if (outcome.error instanceof UnknownOutcome) return i18n.t('club.sharePoints.outcomeUnknown');
  return i18n.t(explainFailure(outcome.error, texts.failed));
}

/** Android closes an open question with the app's window, and then nobody can answer it. */
let giveUpQuestion = () => {};

const confirmMore = (points: number) =>
  new Promise<boolean>(resolve => {
    giveUpQuestion = () => resolve(false);
    // The shorter one is the title, since Android cuts titles after two lines.
    showAlert(
      i18n.t('club.sharePoints.sendMore', { points }),
      i18n.t('club.sharePoints.alreadyLeft', { points }),
      [
        { text: i18n.t('common.cancel'), style: 'cancel', onPress: () => resolve(false) },
        { text: i18n.t('common.label.continue'), onPress: () => resolve(true) },
      ],
    );
  });

async function makeMove(
  { points, send }: Move,
  customerId: string,
): Promise<MoveOutcome | Cancelled> {
  const readMoves = async () =>
    (await readStatement(customerId)).filter(entry => getRewardPoints(entry) === -points);

  let before = await readMoves();
  if (before.some(entry => isFromLastWeek(entry, new Date()))) {
    if (!(await confirmMore(points))) return { state: 'cancelled' };
    // Points may have left since, or the member.
    before = await readMoves();
  }
  await makeSure(send, async () => (await readMoves()).length > before.length);
  return { state: 'moved' };
}

let newestMove: Promise<unknown> = Promise.resolve();

/**
 * Takes points out of the signed-in member's account. Nobody gives them back, so they mustn't leave
 * twice by mistake: each move waits for the one before, and if the statement shows that as many have
 * left lately, perhaps in a try that seemed to fail, the member is asked first. Never fails.
 */
export function movePoints(move: Move): Promise<MoveOutcome | Cancelled> {
  // Whoever can send points again no longer sees an earlier question.
  giveUpQuestion();
  const customerId = getState().user.account?.customerId ?? '';
  const outcome = newestMove
    .then(() => makeMove(move, customerId))
    .catch((error: unknown): MoveOutcome => ({ state: 'failed', error }));
  newestMove = outcome;
  return outcome;
}
