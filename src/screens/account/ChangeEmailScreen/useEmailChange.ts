/*
 * Runs the change of an email address in two steps and holds the state between them. `save` checks
 * the password, has a code sent to the new address and opens the sheet; `confirm` redeems the code
 * and then updates the store and the stored credentials. Both steps use the pool user kept in
 * `change`, so the second one needs a successful first one. The address form stays filled until
 * the confirmation, because `confirm` reads the password from it.
 */
import { useState } from 'react';
import { useForm } from 'react-hook-form';

import { useFeedbackState } from '@/components/shared/FeedbackMessage';
import { checkWith } from '@/components/shared/form';
import { useNavigation } from '@/core/navigation/useNavigation';
import { getState } from '@/core/store/access';
import { explainFailure, makeSure } from '@/data/clients';
import { patchCustomer, refetchCustomer } from '@/data/customer/refetchCustomer';
import {
  COGNITO_EXCEPTIONS,
  confirmEmailChange,
  findRefusal,
  getCognitoErrorMessageKey,
  getCognitoUser,
  getUserPool,
  isCognitoError,
  requestEmailChange,
  updateCredentials,
} from '@/data/identity';
import type { PoolUser } from '@/data/identity';
import { i18n } from '@/localisation';

import { changeEmailSchema } from './changeEmailSchema';

/** The customer who typed the password stays the one whose address changes. */
type EmailChange = { email: string; customerId?: string; user: PoolUser };

/**
 * Also used by the code sheet. An error that isn't the pool's is passed on as undefined to the key
 * lookup, and `explainFailure` gets the original error either way.
 */
export const getFailure = (error: unknown) => ({
  message: i18n.t(
    explainFailure(error, getCognitoErrorMessageKey(isCognitoError(error) ? error : undefined)),
  ),
  isError: true,
});

/** The new address applies, here and in the pool, only once its code was confirmed. */
export function useEmailChange() {
  const { isOpen } = useNavigation();
  const { setFeedbackState } = useFeedbackState();
  const [change, setChange] = useState<EmailChange>();
  // The sheet still names the address while it slides away.
  const [isSheetVisible, setIsSheetVisible] = useState(false);
  const form = useForm({
    mode: 'onBlur',
    defaultValues: { email: '', password: '' },
    resolver: checkWith(() => changeEmailSchema(i18n.t('changeEmail.errors'))),
  });

  const save = async ({ email, password }: { email: string; password: string }) => {
    // Read once before the first wait, so that the address and the `customerId` belong to the same
    // customer even if the account changes meanwhile.
    const { account } = getState().user;
    try {
      const user = getCognitoUser(account?.email ?? '', getUserPool());
      // This is the check of the current password: a wrong one rejects here, before any code is
      // requested, and ends up at the password field.
      await user.authenticate(password);
      // No code is sent to somebody who went back while the password was checked.
      if (!isOpen()) return;
      await requestEmailChange(user, email);
      // Set only after the request succeeded, so a refused address never opens the sheet.
      setChange({ email, customerId: account?.customerId, user });
      setIsSheetVisible(true);
    } catch (error) {
      // After the screen was left, neither a field nor the feedback reports the failure.
      if (!isOpen()) return;
      const code = isCognitoError(error) ? error.code : undefined;
      // The two refusals that one field can mend go to that field and focus it; the rest becomes
      // general feedback.
      if (code === COGNITO_EXCEPTIONS.NOT_AUTHORIZED_EXCEPTION) {
        const message = i18n.t('accounts.feedback.credentials.invalid.password');
        form.setError('password', { message }, { shouldFocus: true });
      } else if (code === COGNITO_EXCEPTIONS.ALIAS_EXISTS_EXCEPTION) {
        form.setError('email', { message: i18n.t('resource.conflict') }, { shouldFocus: true });
      } else {
        setFeedbackState(getFailure(error));
        // Confirmed by a code whose answer was lost, or on another phone.
        if (code === COGNITO_EXCEPTIONS.USER_NOT_FOUND_EXCEPTION) void refetchCustomer();
      }
    }
  };

  const confirm = async (code: string) => {
    // A code counts only while the sheet is open; after closing it, the customer has to save
    // again.
    if (!change || !isSheetVisible) return;
    const { email, customerId, user } = change;
    const { password } = form.getValues();
    // If the answer to the confirmation gets lost, the second function can still tell the outcome:
    // no refusal for the new address with the same password means that the change went through. A
    // rejection leaves the method here, with sheet and form untouched, and is shown by the sheet.
    await makeSure(
      () => confirmEmailChange(user, code),
      async () => (await findRefusal({ email, password })) === undefined,
      'email',
    );
    setIsSheetVisible(false);
    form.reset();
    // The account may have changed during the wait. After a sign-out or another sign-in the ids
    // differ, so neither the store nor the credentials take the new address, but the success
    // message below still appears.
    if (getState().user.account?.customerId === customerId) {
      patchCustomer({ email });
      void updateCredentials({ email });
    }
    setFeedbackState({ message: i18n.t('changeEmail.feedback.success') });
  };

  return {
    form,
    save,
    sheet: {
      isVisible: isSheetVisible,
      email: change?.email ?? '',
      // Only hides the sheet; the typed address and password remain in the form.
      onClose: () => setIsSheetVisible(false),
      confirm,
      // Sends to the address of the saved change, not to what the form holds now. Without a change
      // it resolves without sending.
      sendAgain: async () => change && requestEmailChange(change.user, change.email),
    },
  };
}
