import { act, fireEvent, screen } from '@testing-library/react-native';

import { ClaimMissingPointsScreen } from '@/core/navigation/names';
import { refetchCustomer } from '@/data/customer/refetchCustomer';
import { logIn } from '@/data/identity';

import { SAMPLE_PASSWORD, sampleCustomers } from '../../../../simulator/samples/customers';
import { aPhone } from '../../../../tests/aPhone';

const phone = aPhone();

const press = (name: string) =>
  act(async () => fireEvent.press(screen.getByRole('button', { name })));

test('a claim isn’t called refused if it wasn’t sent, nor if its points are pending already', async () => {
  await logIn({ email: sampleCustomers.tier1.email, password: SAMPLE_PASSWORD });
  await refetchCustomer();
  await phone.show({ stack: [{ name: ClaimMissingPointsScreen }] });
  await phone.server.change({
    faults: [{ operation: 'claimIdentityMissingPoints', kind: 'drop', times: 1 }],
  });
  fireEvent.changeText(screen.getByLabelText(/^Booking reference/), 'PST001');
  await press('Claim points');
  expect(await screen.findByText(/^Sorry, something went wrong/)).toBeTruthy();

  await press('Claim points');
  expect(await screen.findByText('Success')).toBeTruthy();

  fireEvent.changeText(screen.getByLabelText(/^Booking reference/), 'PST001');
  await press('Claim points');
  expect(await screen.findByText(/^Points for this booking are pending/)).toBeTruthy();
  expect(screen.queryByText('Success')).toBeNull();
});
