import { useMutation } from '@apollo/client/react';

import { DELETE_ACCOUNT_SCREEN, useTrackScreenView } from '@/analytics';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { Notification } from '@/components/shared/Notification';
import { DashboardScreen } from '@/core/navigation/names';
import { mergeOptions, popToRoot } from '@/core/navigation/navigator';
import type { ScreenOptions } from '@/core/navigation/navigator';
import { getTabConfig, TAB_HOME } from '@/core/navigation/tabs';
import { dispatch } from '@/core/store/access';
import { fromCustomerIdentity } from '@/data/clients';
import { signOut } from '@/data/customer/logoutUser';
import { deleteUserCredentials, getCognitoErrorMessageKey, isCognitoError } from '@/data/identity';
import { i18n } from '@/localisation';
import { DeletecustomerDocument } from '@/screens/account/documents/customerIdentity.generated';

import { LeavingForm } from './LeavingForm';

const texts = {
  heading: 'accountOptions.deleteYourAccount.title',
  explanation: 'accountOptions.deleteYourAccount.information',
  question: 'accountOptions.deleteYourAccount.passwordTitle',
  passwordLabel: 'accountOptions.deleteYourAccount.passwordLabel',
  noPassword: 'deleteAccount.error.enterPassword',
  wrongPassword: 'accountOptions.deleteYourAccount.passwordError',
  submit: 'accounts.label.deleteAccount',
  success: {
    title: 'accountOptions.deleteYourAccount.succssTitle',
    heading: 'accountOptions.deleteYourAccount.succssHeading',
    message: 'accountOptions.deleteYourAccount.succssMessage',
    button: 'accountOptions.deleteYourAccount.succssCta',
  },
} as const;

/** The account is gone already, so the phone forgets it with or without a network. */
async function returnHome(): Promise<void> {
  await dispatch(signOut());
  mergeOptions(DashboardScreen, { bottomTabs: { currentTabIndex: TAB_HOME } });
  await popToRoot(DashboardScreen);
}

export const DeleteAccountScreen = () => {
  useTrackScreenView(DELETE_ACCOUNT_SCREEN);
  const [deleteCustomer] = useMutation(DeletecustomerDocument, fromCustomerIdentity);
  const leave = async () => {
    const { data } = await deleteCustomer();
    if (data?.deleteCustomer === false) throw new Error('The account service refused');
    // The app may be closed while the sheet stands.
    await deleteUserCredentials();
  };
  return (
    <LeavingForm
      texts={texts}
      marksField
      submitLabel="deleteAccount.CTA.submit"
      leave={leave}
      describeFailure={error =>
        getCognitoErrorMessageKey(isCognitoError(error) ? error : undefined)
      }
      onLeft={() => void returnHome()}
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
