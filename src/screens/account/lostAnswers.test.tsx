/*
 * Checks, for nine screens that change something at the server, what the customer is told when the
 * answer to her request gets lost. Each entry of the table knows how to prepare its screen, how to
 * send and which text confirms success, so the same two tests can run over all of them. Both open
 * the screen first and set the fault afterwards, because preparing may itself send requests. The
 * cases share one phone and its server, but each signs in anew and signs out at its end.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import * as names from '@/core/navigation/names';
import type { ScreenName } from '@/core/navigation/names';
import { toUncheckedScreen } from '@/core/navigation/navigator';
import { updateUser } from '@/data/customer/actions';
import { logIn, logout } from '@/data/identity';

import { SAMPLE_PASSWORD, sampleCustomers } from '../../../simulator/samples/customers';
import { aPhone } from '../../../tests/aPhone';

const NEW_PASSWORD = 'LanternHarbour42';
const NEW_EMAIL = 'nora@example.org';
const UNKNOWN = /^We don't know yet if this went through/;

const phone = aPhone();
afterEach(logout);

/**
 * Waits until the button is there, and lets the work that its handler starts settle before going
 * on.
 */
const press = async (name: string | RegExp) => {
  const button = await screen.findByRole('button', { name });
  await act(async () => fireEvent.press(button));
};
const type = (field: string, text: string) => fireEvent.changeText(screen.getByTestId(field), text);
/**
 * Types the password on each call, so a second try doesn't depend on what the first left in the
 * field.
 */
const confirmByPassword = async () => {
  type('input-password', SAMPLE_PASSWORD);
  await act(async () => fireEvent.press(screen.getByTestId('button-action-leave')));
};

type Write = {
  name: ScreenName;
  /**
   * The fault is set for this name, so it has to be the request that makes the change, not one
   * that fill sends.
   */
  operation: string;
  /** The sign-in pool has no gateway in front of it. */
  isAtPool?: boolean;
  customer?: keyof typeof sampleCustomers;
  /** Done once, before the first try. */
  fill?: () => Promise<void> | void;
  /**
   * Runs twice in the tunnel test, so it must work again on the screen that a first try leaves
   * behind.
   */
  send: () => Promise<void>;
  told: string;
};

const writes: Write[] = [
  {
    name: names.DeleteAccountScreen,
    operation: 'DELETECUSTOMER',
    send: confirmByPassword,
    told: 'Your account has been deleted',
  },
  {
    name: names.LeaveLoyaltyScreen,
    operation: 'closeIdentityLoyaltyAccount',
    send: confirmByPassword,
    told: 'You have left our rewards programme',
  },
  {
    name: names.StopEarningRewardPointsScreen,
    operation: 'rewardsOptOut',
    send: confirmByPassword,
    told: 'You are no longer earning Reward points',
  },
  {
    name: names.ChangePasswordScreen,
    operation: 'ChangePassword',
    isAtPool: true,
    fill: () => {
      type('input-currentPassword', SAMPLE_PASSWORD);
      type('input-password', NEW_PASSWORD);
    },
    send: () => press('Save'),
    told: 'Your new password has been saved',
  },
  {
    name: names.ChangeEmailScreen,
    operation: 'VerifyUserAttribute',
    isAtPool: true,
    fill: async () => {
      type('input-email', NEW_EMAIL);
      type('input-password', SAMPLE_PASSWORD);
      await press('Save');
      await screen.findByText('Verify it’s you');
      // Read only once the verifying step is showing, since it is Save that leads to the mail. The
      // first mail on record is taken.
      const [mail] = (await phone.server.getRecords())
        .filter(({ service }) => service === 'mail')
        .map(({ data }) => data as { code: string });
      type('code-field-code', mail?.code ?? '');
    },
    send: () => press('Verify'),
    told: 'Your email has been changed',
  },
  {
    name: names.RegisterScreen,
    operation: 'SignUp',
    isAtPool: true,
    fill: async () => {
      type('text-input-firstName', 'Ada');
      type('text-input-lastName', 'Ashgrove');
      type('text-input-email', NEW_EMAIL);
      type('text-input-emailConfirm', NEW_EMAIL);
      type('password-input-password', NEW_PASSWORD);
      await press('I am 16 years or over');
    },
    send: () => press('Register'),
    told: 'Verify your email address to complete your registration',
  },
  {
    name: names.PersonalInformationScreen,
    operation: 'updateCustomer',
    fill: () => type('input-city', 'Paris'),
    send: () => press('Save'),
    told: 'Your account has been updated.',
  },
  {
    name: names.SecondContactScreen,
    operation: 'updateSecondContact',
    fill: () => type('input-passphrase', 'eight herons'),
    send: () => press('Save'),
    told: 'Your second contact has been updated.',
  },
  {
    name: names.SavedCardsScreen,
    operation: 'deleteIdentitySavedCard',
    customer: 'cardHolder',
    send: async () => {
      await act(async () => fireEvent.press(await screen.findByText('Visa **** 1234')));
      await press('Delete');
      await press('Delete card');
      // The dialog has to be gone before this returns: a second try starts from the card in the
      // list again.
      await waitFor(() =>
        expect(screen.queryByText('Deleting a payment card')).not.toBeOnTheScreen(),
      );
    },
    told: 'Your card ending in **** 1234 has been deleted.',
  },
];

async function open({ name, customer = 'tier2', fill }: Write) {
  const account = sampleCustomers[customer];
  await logIn({ email: account.email, password: SAMPLE_PASSWORD });
  phone.store.dispatch(updateUser({ data: account }));
  await phone.show({ stack: [toUncheckedScreen({ name })] });
  await fill?.();
}

/**
 * All nine writes lose their answer, and the six that aren't at the pool also get a stopWaiting
 * case, which makes 15 cases.
 */
const lostAnswers = writes.flatMap(write => [
  { ...write, kind: 'loseAnswer' as const },
  ...(write.isAtPool ? [] : [{ ...write, kind: 'stopWaiting' as const }]),
]);

test.each(lostAnswers)(
  '$name: a change that was made counts as made, whatever came back ($kind)',
  async write => {
    await open(write);
    // The fault holds for one request, so whatever the app asks next is answered normally. The
    // write is sent once, and the success text has to follow from that.
    await phone.server.change({
      faults: [{ operation: write.operation, kind: write.kind, times: 1 }],
    });
    await write.send();
    expect(await screen.findByText(write.told)).toBeTruthy();
  },
);

test.each(writes)(
  '$name: in a tunnel the outcome is unknown, and the second try tells what holds',
  async write => {
    await open(write);
    // Holding the request first makes sure that it has reached the server before the network goes.
    // With times at 1, the second try isn't held.
    await phone.server.change({ faults: [{ operation: write.operation, kind: 'hold', times: 1 }] });
    await write.send();
    await phone.server.waitForHeld();
    // This has to come before letGo: otherwise the released answer could reach the app, and the
    // outcome would be known.
    await phone.server.change({ offline: true });
    await phone.server.letGo();
    await screen.findByText(UNKNOWN);

    await phone.server.change({ offline: false });
    await write.send();
    expect(await screen.findByText(write.told)).toBeTruthy();
  },
);
