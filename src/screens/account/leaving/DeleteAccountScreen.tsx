/*
 * Deletes the customer's account once `LeavingForm` has checked the password. The form calls
 * `deleteAccount`, which sends the mutation through `makeSure` and then says goodbye. There are no
 * success texts, so the form opens no sheet here.
 */
import { DELETE_ACCOUNT_SCREEN, useTrackScreenView } from '@/analytics';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { Notification } from '@/components/shared/Notification';
import type { ScreenOptions } from '@/core/navigation/navigator';
import { getTabConfig } from '@/core/navigation/tabs';
import { apolloClient, fromCustomerIdentity, makeSure, Refusal } from '@/data/clients';
import {
  COGNITO_EXCEPTIONS,
  findRefusal,
  getCognitoErrorMessageKey,
  isCognitoError,
} from '@/data/identity';
import type { UserCredentials } from '@/data/identity';
import { i18n } from '@/localisation';
import { DeletecustomerDocument } from '@/screens/account/documents/customerIdentity.generated';

import { LeavingForm } from './LeavingForm';
import { sayGoodbye } from './sayGoodbye';

const texts = {
  heading: 'accountOptions.deleteYourAccount.title',
  explanation: 'accountOptions.deleteYourAccount.information',
  question: 'accountOptions.deleteYourAccount.passwordTitle',
  passwordLabel: 'accountOptions.deleteYourAccount.passwordLabel',
  noPassword: 'deleteAccount.error.enterPassword',
  wrongPassword: 'accountOptions.deleteYourAccount.passwordError',
  submit: 'accounts.label.deleteAccount',
} as const;

async function deleteCustomer(): Promise<void> {
  const { data } = await apolloClient.mutate({
    mutation: DeletecustomerDocument,
    ...fromCustomerIdentity,
  });
  // Only an explicit `false` counts as a refusal here. An answer without data passes this line.
  if (data?.deleteCustomer === false) throw new Refusal();
}

/**
 * The second function is the evidence that the account is gone: the identity service must no
 * longer know the user. Any other refusal, such as a wrong password, doesn't prove it.
 */
async function deleteAccount(credentials: UserCredentials): Promise<void> {
  await makeSure(
    deleteCustomer,
    async () => (await findRefusal(credentials)) === COGNITO_EXCEPTIONS.USER_NOT_FOUND_EXCEPTION,
  );
  // Reached only when `makeSure` resolves. If it rejects, the error goes to the form, which shows
  // a message and lets the traveller try again.
  await sayGoodbye(credentials.email);
}

/**
 * `marksField` puts a wrong password on the field itself. Errors that don't come from Cognito are
 * passed on as undefined when the message is chosen.
 */
export const DeleteAccountScreen = () => {
  useTrackScreenView(DELETE_ACCOUNT_SCREEN);
  return (
    <LeavingForm
      texts={texts}
      marksField
      submitLabel="deleteAccount.CTA.submit"
      leave={deleteAccount}
      describeFailure={error =>
        getCognitoErrorMessageKey(isCognitoError(error) ? error : undefined)
      }
    >
      <Notification
        variant="warning"
        title={i18n.t('accountOptions.deleteYourAccount.privacyTitle')}
      >
        <CorvantaText variant="BodyMCollapsed">
          {i18n.t('accountOptions.deleteYourAccount.privacyDesc')}
        </CorvantaText>
      </Notification>
    </LeavingForm>
  );
};

DeleteAccountScreen.options = (): ScreenOptions => ({
  topBar: { title: { text: i18n.t('accountOptions.deleteYourAccount.title') } },
  statusBar: { visible: true },
  bottomTab: getTabConfig().more,
});
