import { useState } from 'react';
import { useForm } from 'react-hook-form';

import { useFeedbackState } from '@/components/shared/FeedbackMessage';
import { checkWith } from '@/components/shared/form';
import { getState } from '@/core/store/access';
import { patchCustomer } from '@/data/customer/refetchCustomer';
import {
  confirmEmailChange,
  getCognitoErrorMessageKey,
  getCognitoUser,
  getUserPool,
  isCognitoError,
  isUnathorisedError,
  requestEmailChange,
  updateCredentials,
} from '@/data/identity';
import type { PoolUser } from '@/data/identity';
import { i18n } from '@/localisation';

import { changeEmailSchema } from './changeEmailSchema';

/** The customer who typed the password stays the one whose address changes. */
type EmailChange = { email: string; customerId?: string; user: PoolUser };

export const getFailure = (error: unknown) => ({
  message: i18n.t(getCognitoErrorMessageKey(isCognitoError(error) ? error : undefined)),
  isError: true,
});

/** The new address applies, here and in the pool, only once its code was confirmed. */
export function useEmailChange() {
  const { setFeedback } = useFeedbackState();
  const [change, setChange] = useState<EmailChange>();
  const form = useForm({
    mode: 'onBlur',
    defaultValues: { email: '', password: '' },
    resolver: checkWith(() => changeEmailSchema(i18n.t('changeEmail.errors'))),
  });

  const save = async ({ email, password }: { email: string; password: string }) => {
    const { account } = getState().user;
    try {
      const user = getCognitoUser(account?.email ?? '', getUserPool());
      await user.authenticate(password);
      await requestEmailChange(user, email);
      setChange({ email, customerId: account?.customerId, user });
    } catch (error) {
      if (!isUnathorisedError(error)) return setFeedback(getFailure(error));
      const message = i18n.t('accounts.feedback.credentials.invalid.password');
      form.setError('password', { message }, { shouldFocus: true });
    }
  };

  const confirm = async (code: string) => {
    if (!change) return;
    const { email, customerId, user } = change;
    await confirmEmailChange(user, code);
    setChange(undefined);
    form.reset();
    if (getState().user.account?.customerId !== customerId) return;
    patchCustomer({ email });
    void updateCredentials({ email });
    setFeedback({ message: i18n.t('changeEmail.feedback.success') });
  };

  return {
    form,
    save,
    sheet: {
      isVisible: change !== undefined,
      email: change?.email ?? '',
      onClose: () => setChange(undefined),
      confirm,
      sendAgain: async () => change && requestEmailChange(change.user, change.email),
    },
  };
}
