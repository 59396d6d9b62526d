/*
 * Loads the customer's saved cards and deletes single ones. Loading goes through useLoadedList,
 * whose items are filtered by the references deleted here, so a removed card disappears without
 * waiting for the next load. A deletion runs the mutation within makeSure, together with a check
 * that looks the card up in the list again. Either outcome is told through the shared feedback
 * message.
 */
import { useMutation } from '@apollo/client/react';
import { useState } from 'react';

import { useFeedbackState } from '@/components/shared/FeedbackMessage';
import { logError } from '@/core/services/logError';
import { apolloClient, explainFailure, fromCustomerIdentity, makeSure } from '@/data/clients';
import { CustomerSavedCardsDocument } from '@/data/customer/documents/customerIdentity.generated';
import type { SavedCard } from '@/data/customer/state';
import { i18n } from '@/localisation';
import { DeleteIdentitySavedCardDocument } from '@/screens/account/documents/customerIdentity.generated';
import { useLoadedList } from '@/screens/account/hooks/useLoadedList';

async function loadCards(): Promise<SavedCard[]> {
  const { data, error } = await apolloClient.query({
    query: CustomerSavedCardsDocument,
    ...fromCustomerIdentity,
  });
  // Thrown so that a failed query reaches the caller as a rejection and isn't taken for an empty
  // list.
  if (error) throw error;
  return data?.customer?.profile?.savedCards ?? [];
}

/** The customer's payment cards. `onNoCards` is called if they can't be loaded at all. */
export function useSavedCards(onNoCards: (error: unknown) => void) {
  const { setFeedbackState } = useFeedbackState();
  const [deleteCard, { loading: isDeleting }] = useMutation(
    DeleteIdentitySavedCardDocument,
    fromCustomerIdentity,
  );
  // References and not positions, since a reload may bring the cards in another order.
  const [deleted, setDeleted] = useState<readonly string[]>([]);
  const { items, reload } = useLoadedList({
    load: loadCards,
    onFailure: (error, isEmpty) => {
      logError('Saved cards', error);
      // With cards already on show a failed reload is just logged, and the old list stays.
      if (isEmpty) onNoCards(error);
    },
  });

  const remove = async ({ recurringDetailReference, card }: SavedCard) => {
    const cardReference = recurringDetailReference ?? '';
    try {
      await makeSure(
        async () => {
          const { data } = await deleteCard({ variables: { cardReference } });
          // An answer without the confirmation counts as a failure, so that the card isn't
          // reported as removed on the strength of a completed request alone.
          if (!data?.deleteIdentitySavedCard) throw new Error('The answer holds no confirmation');
        },
        async () =>
          !(await loadCards()).some(held => held.recurringDetailReference === cardReference),
      );
    } catch (error) {
      logError('Deleting a card', error);
      setFeedbackState({
        message: i18n.t(explainFailure(error, 'saveCard.feedback.failed')),
        isError: true,
      });
      // Leaves before the card is marked as deleted, so it stays in the list and can be tried
      // again.
      return;
    }
    const cardNumber = card?.number ?? '';
    setFeedbackState({ message: i18n.t('savedCard.feedback.removed', { cardNumber }) });
    // The card is gone even if the list can't be loaded again.
    setDeleted(before => [...before, cardReference]);
    await reload();
  };

  const cards = items?.filter(
    ({ recurringDetailReference }) => !deleted.includes(recurringDetailReference ?? ''),
  );
  return { cards, remove, isDeleting };
}
