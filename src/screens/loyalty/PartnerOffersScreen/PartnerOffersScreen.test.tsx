import { act, fireEvent, screen } from '@testing-library/react-native';

import { PartnerOffersScreen } from '@/core/navigation/names';
import { refetchCustomer } from '@/data/customer/refetchCustomer';
import { logIn } from '@/data/identity';
import { ValueList } from '@/platform/valuePicker';

import { SAMPLE_PASSWORD, sampleCustomers } from '../../../../simulator/samples/customers';
import { aPhone } from '../../../../tests/aPhone';
import { letSheetClose } from '../../../../tests/letSheetClose';

const phone = aPhone();

const press = (name: string) =>
  act(async () => fireEvent.press(screen.getByRole('button', { name })));

test('a sheet that is closed and opened again doesn’t exchange the points twice', async () => {
  await logIn({ email: sampleCustomers.tier2.email, password: SAMPLE_PASSWORD });
  await refetchCustomer();
  await phone.show({ stack: [{ name: PartnerOffersScreen }] });
  await phone.server.change({ faults: [{ operation: 'convertToAccorPoints', kind: 'hold' }] });

  await press('Exchange points');
  fireEvent.changeText(await screen.findByTestId('input-accorNumber'), '123');
  await press('Convert Club Corvanta points');
  await act(() => phone.server.waitForHeld());
  await press('Close');
  await letSheetClose();
  await press('Exchange points');
  expect(await screen.findByTestId('input-accorNumber')).toBeTruthy();
  expect(screen.queryByRole('button', { name: 'Convert Club Corvanta points' })).toBeNull();

  await act(() => phone.server.letGo());
  expect(await screen.findByText(/^Your Club Corvanta points have been converted/)).toBeTruthy();
});

test('a failed exchange is tried again as it was typed, and the next one starts anew', async () => {
  await logIn({ email: sampleCustomers.tier2.email, password: SAMPLE_PASSWORD });
  await refetchCustomer();
  await phone.show({ stack: [{ name: PartnerOffersScreen }] });
  await phone.server.change({
    faults: [{ operation: 'convertToAccorPoints', kind: 'drop', times: 1 }],
  });
  const getAmount = () => screen.getByRole('combobox', { name: /^Reward points/ });

  await press('Exchange points');
  fireEvent.changeText(await screen.findByTestId('input-accorNumber'), '123');
  await act(async () => fireEvent.press(getAmount()));
  await act(async () => screen.UNSAFE_getByType(ValueList).props.onValueChange('700'));
  fireEvent.press(screen.getByText('Close'));
  await press('Convert Club Corvanta points');
  fireEvent.press(await screen.findByRole('button', { name: 'Try again' }));
  expect(screen.getByDisplayValue('123')).toBeTruthy();
  expect(getAmount()).toHaveTextContent(/700/);

  await press('Close');
  await letSheetClose();
  await press('Exchange points');
  expect(await screen.findByTestId('input-accorNumber')).toHaveDisplayValue('');
  expect(getAmount()).toHaveTextContent(/500/);
});
