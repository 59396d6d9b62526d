/*
 * Removes a saved card from the customer's record, found by its reference.
 */
import { GraphQLError } from 'graphql';

import type { Customer } from '@/data/customer/state';
import type { DeleteIdentitySavedCardMutationVariables } from '@/screens/account/documents/customerIdentity.generated';

export function deleteCard(
  { cardReference }: DeleteIdentitySavedCardMutationVariables,
  { profile }: Customer,
) {
  const cards = profile?.savedCards ?? [];
  const place = cards.findIndex(card => card.recurringDetailReference === cardReference);
  if (place < 0) throw new GraphQLError('There is no such card');
  // Shortens the stored array itself. The empty substitute never gets here, because nothing is
  // found in it.
  cards.splice(place, 1);
  return { message: 'The card is deleted' };
}
