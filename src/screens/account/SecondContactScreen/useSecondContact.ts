/*
 * Binds the second contact form to the customer in the store and sends the typed values to the
 * server. The stored contact fills the fields, and effects fetch a missing phrase and refill the
 * fields the user hasn't edited. A save runs the mutation through `makeSure`, patches the stored
 * customer and reports the outcome as feedback.
 */
import { useMutation } from '@apollo/client/react';
import { useEffect } from 'react';
import { useForm } from 'react-hook-form';

import { useFeedbackState } from '@/components/shared/FeedbackMessage';
import { checkWith } from '@/components/shared/form';
import { logError } from '@/core/services/logError';
import { getState } from '@/core/store/access';
import { useAppSelector } from '@/core/store/hooks';
import { explainFailure, fromCustomerIdentity, makeSure } from '@/data/clients';
import { patchCustomer, readCustomer, refetchCustomer } from '@/data/customer/refetchCustomer';
import { i18n } from '@/localisation';
import { UpdateSecondContactDocument } from '@/screens/account/documents/customerIdentity.generated';

import { secondContactSchema } from './secondContactSchema';

type SecondContactValues = { name: string; passphrase: string };

/** Who may speak for the customer, and the phrase that proves it. */
export function useSecondContact() {
  const { setFeedbackState } = useFeedbackState();
  const [updateSecondContact] = useMutation(UpdateSecondContactDocument, fromCustomerIdentity);
  const contact = useAppSelector(state => state.user.account?.secondContact);
  const form = useForm<SecondContactValues>({
    defaultValues: { name: contact?.name ?? '', passphrase: contact?.passphrase ?? '' },
    resolver: checkWith(() => secondContactSchema(i18n.t('secondContact.errors'))),
  });

  // The phrase is never saved on the phone. What the traveller has typed meanwhile stays.
  const isPhraseMissing = Boolean(contact?.name) && !contact?.passphrase;
  useEffect(() => {
    // The effect depends on a boolean, so a new contact object that still lacks the phrase doesn't
    // start another fetch.
    if (isPhraseMissing) void refetchCustomer();
  }, [isPhraseMissing]);
  useEffect(() => {
    for (const field of ['name', 'passphrase'] as const) {
      // `resetField` also moves the baseline for `isDirty`, so a refilled field still counts as
      // untouched.
      if (!form.getFieldState(field).isDirty)
        form.resetField(field, { defaultValue: contact?.[field] ?? '' });
    }
  }, [contact, form]);

  const save = async ({ name, passphrase }: SecondContactValues) => {
    // Read before the request, so the patch carries the id of the customer who started the save,
    // even if the account changes meanwhile.
    const customerId = getState().user.account?.customerId;
    try {
      const saved = await makeSure(
        async () => {
          const { data } = await updateSecondContact({ variables: { name, passphrase } });
          // Without this, an answer with no customer would pass as a save.
          if (!data?.updateCustomer) throw new Error('The answer holds no customer');
          return data.updateCustomer;
        },
        async () => {
          const { secondContact: held } = await readCustomer();
          // A missing contact equals two empty fields here, so a removal can be confirmed too.
          return (held?.name ?? '') === name && (held?.passphrase ?? '') === passphrase;
        },
      );
      // Without a returned customer, the submitted values are used for the store.
      const { secondContact } = saved ?? { secondContact: { name, passphrase } };
      // Two empty fields take the contact away.
      if (!secondContact && name) return;
      patchCustomer({ secondContact }, customerId);
      setFeedbackState({ message: i18n.t('secondContact.success') });
    } catch (error) {
      logError('Second contact', error);
      setFeedbackState({
        message: i18n.t(explainFailure(error, 'secondContact.error')),
        isError: true,
      });
    }
  };

  return { form, save };
}
