/*
 * Plays one refused and one successful password change on a simulated phone. The account in the
 * store has no address while the stored credentials do, so the test also shows that saving
 * replaces the password alone and keeps the stored address.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';

import { ChangePasswordScreen } from '@/core/navigation/names';
import { updateUser } from '@/data/customer/actions';
import { getUserCredentials, logIn, logout, setUserCredentials } from '@/data/identity';

import { SAMPLE_PASSWORD, sampleCustomers } from '../../../../simulator/samples/customers';
import { aPhone } from '../../../../tests/aPhone';

const { email, ...withoutEmail } = sampleCustomers.tier2;
const phone = aPhone();
afterEach(logout);

test('a wrong password is read out, and the new one is stored for the next silent sign-in, also without an address in the record', async () => {
  const credentials = { email, password: SAMPLE_PASSWORD };
  await logIn(credentials);
  await setUserCredentials(credentials);
  // The screen reads the address from this record, so it has to manage with null.
  phone.store.dispatch(updateUser({ data: { ...withoutEmail, email: null } }));
  await phone.show({ stack: [{ name: ChangePasswordScreen }] });

  // Spied on before the first press, so that the announcement of the refusal is caught.
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility');
  const save = () => act(async () => fireEvent.press(screen.getByRole('button', { name: 'Save' })));
  fireEvent.changeText(screen.getByTestId('input-currentPassword'), 'LanternHarbour41');
  fireEvent.changeText(screen.getByTestId('input-password'), 'LanternHarbour42');
  await save();
  const refusal = await screen.findByText('Your current password is invalid.');
  // What is read out must be the very text that is shown.
  expect(announce).toHaveBeenLastCalledWith(refusal.props.children);

  // Only the current password is typed again; the new one must still be in its field after the
  // refusal.
  fireEvent.changeText(screen.getByTestId('input-currentPassword'), SAMPLE_PASSWORD);
  await save();
  await screen.findByText('Your new password has been saved');
  // The screen doesn't wait for the credentials to be written, so the success message can appear
  // before they are.
  await waitFor(async () =>
    expect(await getUserCredentials()).toEqual({ email, password: 'LanternHarbour42' }),
  );
});
