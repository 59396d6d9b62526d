import { useCallback, useEffect, useState } from 'react';

import { useFeedbackState } from '@/components/shared/FeedbackMessage';
import { getState } from '@/core/store/access';
import { apolloClient, fromCustomerIdentity } from '@/data/clients';
import type { Language } from '@/data/schema/customerIdentity.generated';
import { i18n } from '@/localisation';
import { getLocaleLanguage } from '@/localisation/markets';
import { LoyaltyStatementDocument } from '@/screens/loyalty/documents/customerIdentity.generated';

import { sortItems } from './statementItems';
import type { StatementItem } from './statementItems';

type Statement =
  | { state: 'loading' }
  | { state: 'failed' }
  | { state: 'ready'; items: StatementItem[] };

async function askForStatement(): Promise<Statement> {
  const language = getLocaleLanguage(getState().locale.locale)?.toUpperCase() as Language;
  const { data, error } = await apolloClient.query({
    query: LoyaltyStatementDocument,
    variables: { page: 1, language },
    ...fromCustomerIdentity,
  });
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

  useEffect(() => void askForStatement().then(show), [show]);

  const retry = () => {
    setStatement({ state: 'loading' });
    void askForStatement().then(show);
  };
  return { statement, retry };
}
