import { act, fireEvent, screen } from '@testing-library/react-native';

import { LeaveLoyaltyScreen, StopEarningRewardPointsScreen } from '@/core/navigation/names';
import { setDigitalCardImageBase64, updateUser } from '@/data/customer/actions';
import { logIn, logout } from '@/data/identity';

import { SAMPLE_PASSWORD, sampleCustomers } from '../../../../simulator/samples/customers';
import { aPhone } from '../../../../tests/aPhone';

jest.mock('expo-secure-store', () => require('@/platform/keystore/testSecureStore').secureStore);

const { tier2 } = sampleCustomers;
const phone = aPhone();
afterEach(logout);

test.each([
  [StopEarningRewardPointsScreen, 'keeps her card', 'card'],
  [LeaveLoyaltyScreen, 'loses it', ''],
] as const)('%s: a member %s', async (name, _, card) => {
  await logIn({ email: tier2.email, password: SAMPLE_PASSWORD });
  phone.store.dispatch(updateUser({ data: tier2 }));
  phone.store.dispatch(setDigitalCardImageBase64('card'));
  await phone.show({ stack: [{ name }] });

  fireEvent.changeText(screen.getByTestId('input-password'), SAMPLE_PASSWORD);
  await act(async () => fireEvent.press(screen.getByTestId('button-action-leave')));
  await screen.findByText('Back to account options');

  expect(phone.store.getState().user.digitalCardImageBase64).toBe(card);
});
