import { useCallback, useEffect, useState } from 'react';

import { useFeedbackState } from '@/components/shared/FeedbackMessage';
import { i18n } from '@/localisation';
import { askForStatement } from '@/screens/loyalty/readStatement';

import { sortItems } from './statementItems';
import type { StatementItem } from './statementItems';

type Statement =
  | { state: 'loading' }
  | { state: 'failed' }
  | { state: 'ready'; items: StatementItem[] };

async function loadStatement(): Promise<Statement> {
  const { data, error } = await askForStatement(1);
  if (error) return { state: 'failed' };
  return { state: 'ready', items: sortItems(data?.identityLoyaltyPointsStatement?.items ?? []) };
}

/** The member's latest transactions, loaded once when the screen opens and at each retry. */
export function useStatement() {
  const [statement, setStatement] = useState<Statement>({ state: 'loading' });
  const { setFeedback } = useFeedbackState();

  const show = useCallback(
    (answer: Statement) => {
      setStatement(answer);
      if (answer.state === 'failed') {
        setFeedback({
          message: i18n.t('accounts.feedback.generalError'),
          isError: true,
          isOnlyForScreen: true,
        });
      }
    },
    [setFeedback],
  );

  useEffect(() => void loadStatement().then(show), [show]);

  const retry = () => {
    setStatement({ state: 'loading' });
    void loadStatement().then(show);
  };
  return { statement, retry };
}
