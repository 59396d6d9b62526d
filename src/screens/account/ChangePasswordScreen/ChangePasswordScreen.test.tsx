import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { ChangePasswordScreen } from '@/core/navigation/names';
import { updateUser } from '@/data/customer/actions';
import { getUserCredentials, logIn, logout, setUserCredentials } from '@/data/identity';

import { SAMPLE_PASSWORD, sampleCustomers } from '../../../../simulator/samples/customers';
import { aPhone } from '../../../../tests/aPhone';

const { email, ...withoutEmail } = sampleCustomers.tier2;
const phone = aPhone();
afterEach(logout);

test('the new password is stored for the next silent sign-in, also without an address in the record', async () => {
  const credentials = { email, password: SAMPLE_PASSWORD };
  await logIn(credentials);
  await setUserCredentials(credentials);
  phone.store.dispatch(updateUser({ data: { ...withoutEmail, email: null } }));
  await phone.show({ stack: [{ name: ChangePasswordScreen }] });

  fireEvent.changeText(screen.getByTestId('input-currentPassword'), SAMPLE_PASSWORD);
  fireEvent.changeText(screen.getByTestId('input-password'), 'LanternHarbour42');
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Save' })));
  await screen.findByText('Your new password has been saved');
  await waitFor(async () =>
    expect(await getUserCredentials()).toEqual({ email, password: 'LanternHarbour42' }),
  );
});
