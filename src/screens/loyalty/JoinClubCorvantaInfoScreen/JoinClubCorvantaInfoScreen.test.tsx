/*
 * Plays two difficult courses of joining through the club's page: a failure after the account was
 * created, and a change of customer while the request is under way. The simulated server drops or
 * holds chosen operations, and its list of requests shows what was really sent.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { JoinClubCorvantaInfoScreen, MoreScreen } from '@/core/navigation/names';
import { showModal } from '@/core/navigation/navigator';
import { setLocale } from '@/core/store/actions/setLocale';
import { refetchCustomer } from '@/data/customer/refetchCustomer';
import { authenticateUser, logIn } from '@/data/identity';

import { SAMPLE_PASSWORD, sampleCustomers } from '../../../../simulator/samples/customers';
import { aPhone } from '../../../../tests/aPhone';

const phone = aPhone();
const { email } = sampleCustomers.outsideTheClub;

/**
 * The asynchronous `act` lets the updates that follow the press settle before the test goes on.
 */
const join = () => act(async () => fireEvent.press(screen.getByTestId('joinClubCorvantaButton')));

const countRequests = async (operation: string) =>
  (await phone.server.getRequests()).filter(name => name === operation).length;

test('a customer who has joined but couldn’t be loaded continues from there', async () => {
  phone.store.dispatch(setLocale('be-en'));
  await phone.show({ stack: [{ name: MoreScreen }] });
  await act(async () => {
    await authenticateUser(email, SAMPLE_PASSWORD);
    await refetchCustomer();
    await showModal({ name: JoinClubCorvantaInfoScreen });
  });
  // Clears what signing in has sent, so that the later counts concern joining alone.
  await phone.server.forgetRecords();

  // Without the age consent the press only brings up the error, and the server hears nothing.
  await join();
  expect(screen.getByTestId('error-label-ageConsent')).toBeTruthy();
  expect(await phone.server.getRequests()).toEqual([]);

  fireEvent.press(screen.getByTestId('checkbox-ageConsent'));
  fireEvent.press(screen.getByTestId('checkbox'));
  // Only one customer request is dropped. Joining succeeds, loading the customer afterwards fails,
  // and the next attempt can get through.
  await phone.server.change({
    faults: [{ service: 'identity', operation: 'customer', times: 1, kind: 'drop' }],
  });
  await join();
  await screen.findByText(/^We don't know yet if this went through/);

  await join();
  await waitFor(() => expect(phone.shown.at(-1)?.componentName).toBe(MoreScreen));
  expect(phone.store.getState().user.account?.profile?.loyalty?.tier?.tierCode).toBe('Tier1');
  // Two valid attempts, yet one account: the second has to continue after the creation and not
  // repeat it. The newsletter is still ordered for this customer.
  expect(await countRequests('createIdentityLoyaltyAccount')).toBe(1);
  const records = await phone.server.getRecords();
  const optIn = records.find(({ name }) => name === 'marketingPreferencesOptIn');
  expect(JSON.stringify(optIn?.data)).toContain(email);
});

test('the next customer doesn’t get the newsletter that the former one has ordered', async () => {
  const signIn = (name: 'outsideTheClub' | 'tier2') =>
    act(async () => {
      await logIn({ email: sampleCustomers[name].email, password: SAMPLE_PASSWORD });
      await refetchCustomer();
    });
  await phone.show({ stack: [{ name: JoinClubCorvantaInfoScreen }] });
  await signIn('outsideTheClub');
  fireEvent.press(screen.getByTestId('checkbox-ageConsent'));
  fireEvent.press(screen.getByTestId('checkbox'));
  // Holding the creation keeps the first customer's joining unfinished while the second one signs
  // in.
  await phone.server.change({
    faults: [{ operation: 'createIdentityLoyaltyAccount', kind: 'hold', times: 1 }],
  });
  await join();
  await phone.server.waitForHeld();
  await signIn('tier2');
  await phone.server.letGo();
  // An enabled button shows that joining has ended. Counting earlier could miss a newsletter
  // request still to come.
  await waitFor(() =>
    expect(screen.getByRole('button', { name: /^join/i, disabled: false })).toBeTruthy(),
  );
  expect(await countRequests('marketingPreferencesOptIn')).toBe(0);
});
