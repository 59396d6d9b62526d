/*
 * Turns a member's ledger into the lines of a statement and cuts one page out of them. The text of
 * a line depends on the requested language and the kind of entry. A line is pending if its entry
 * has no `rewardPoints`, but not if it has 0. The page is taken last, so the totals cover the
 * whole ledger: with 12 entries and a size of 5, page 2 has entries 6 to 10 of 3 pages.
 */
import type { Language } from '@/localisation/languages';
import type { LoyaltyStatementQueryVariables } from '@/screens/loyalty/documents/customerIdentity.generated';

import { readLanguage } from '../language';
import type { LedgerEntry } from './ledgerEntry';
import { takePage } from './takePage';

/**
 * The type requires a text for each kind in each language, so a new kind doesn't compile until all
 * of them are added.
 */
const descriptions: Record<Language, Record<LedgerEntry['kind'], string>> = {
  en: {
    journey: 'Train journey',
    claimed: 'Claimed journey',
    spent: 'Points spent on a ticket',
    sent: 'Points sent to another member',
    received: 'Points received from another member',
    exchanged: 'Points exchanged with a partner',
  },
  fr: {
    journey: 'Voyage en train',
    claimed: 'Voyage réclamé',
    spent: 'Points utilisés pour un billet',
    sent: 'Points envoyés à un autre membre',
    received: 'Points reçus d’un autre membre',
    exchanged: 'Points échangés chez un partenaire',
  },
  nl: {
    journey: 'Treinreis',
    claimed: 'Opgegeven reis',
    spent: 'Punten gebruikt voor een ticket',
    sent: 'Punten aan een ander lid gestuurd',
    received: 'Punten van een ander lid ontvangen',
    exchanged: 'Punten ingewisseld bij een partner',
  },
  de: {
    journey: 'Zugreise',
    claimed: 'Nachgemeldete Reise',
    spent: 'Punkte für ein Ticket eingelöst',
    sent: 'Punkte an ein anderes Mitglied gesendet',
    received: 'Punkte von einem anderen Mitglied erhalten',
    exchanged: 'Punkte bei einem Partner eingetauscht',
  },
};

/**
 * The query's variables, without null or undefined. `listEntries` relies on this when it calls
 * `toLowerCase` on the language.
 */
export type StatementPage = {
  [Name in keyof Required<LoyaltyStatementQueryVariables>]: NonNullable<
    LoyaltyStatementQueryVariables[Name]
  >;
};

/** A page of a member's entries, in the order in which they were written. */
export const listEntries = ({ language, ...page }: StatementPage, ledger: readonly LedgerEntry[]) =>
  takePage(
    ledger.map(({ kind, at, bookingReference, rewardPoints, statusPoints }) => ({
      bookingReference,
      createdAt: new Date(at).toISOString(),
      description: descriptions[readLanguage(language.toLowerCase())][kind],
      points: rewardPoints,
      isPending: rewardPoints === undefined,
      rewardPoints,
      statusPoints,
    })),
    page,
  );
