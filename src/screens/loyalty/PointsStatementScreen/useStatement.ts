/*
 * Loads the statement and keeps it as exactly one of three states, so that items exist only when
 * it is ready.
 */
import { useEffect, useState } from 'react';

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
  // A missing statement counts as an empty one, not as a failure.
  return { state: 'ready', items: sortItems(data?.identityLoyaltyPointsStatement?.items ?? []) };
}

/** The member's latest transactions, loaded once when the screen opens and at each retry. */
export function useStatement() {
  const [statement, setStatement] = useState<Statement>({ state: 'loading' });

  useEffect(() => void loadStatement().then(setStatement), []);

  const retry = () => {
    // Back to loading first, so that the failure gives way to the loader.
    setStatement({ state: 'loading' });
    void loadStatement().then(setStatement);
  };
  return { statement, retry };
}
