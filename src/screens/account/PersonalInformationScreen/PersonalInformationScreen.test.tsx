/*
 * Checks the personal data form against a simulated server: what it shows of the stored record,
 * what it sends, and what happens when the record changes while the form is open. `open` signs in
 * and fills the store before the screen is shown, so that a test can start from a record with
 * gaps. `save` presses the button, and `findSent` reads the update that arrived.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { PersonalInformationScreen } from '@/core/navigation/names';
import { updateUser } from '@/data/customer/actions';
import { patchCustomer } from '@/data/customer/refetchCustomer';
import type { Customer } from '@/data/customer/state';
import { logIn, logout } from '@/data/identity';

import { SAMPLE_PASSWORD, sampleCustomers } from '../../../../simulator/samples/customers';
import { aPhone } from '../../../../tests/aPhone';

const { tier2 } = sampleCustomers;
const { address } = tier2;
const phone = aPhone();
afterEach(logout);

/**
 * `stored` replaces whole fields of the sample customer. An `address` given here takes the place
 * of the entire address, which is why a test spreads the old one into it.
 */
async function open(stored: Partial<Customer> = {}) {
  await logIn({ email: tier2.email, password: SAMPLE_PASSWORD });
  phone.store.dispatch(updateUser({ data: { ...tier2, ...stored } }));
  await phone.show({ stack: [{ name: PersonalInformationScreen }] });
}

/**
 * Gives undefined if no update was sent, which makes the comparison with an object fail.
 */
const findSent = async () =>
  (await phone.server.getRecords()).find(({ name }) => name === 'updateCustomer')?.data;

const save = async () => {
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Save' })));
  // Waits for the success message, so that the request has been recorded before a test reads it.
  await screen.findByText('Your account has been updated.');
};

test.each([
  ['none', null, '+44'],
  ['one without its plus sign', '32', '+32'],
  ['one that the list lacks', '+999', '+999'],
])('a phone number is saved with a dial code, if the record has %s', async (_, stored, sent) => {
  // A stored '32' must be sent as '+32470000000', and a missing code as '+44470000000'.
  await open({ phoneNumberParts: { countryCode: stored, phoneNumber: '470000000' } });
  await save();
  expect(await findSent()).toMatchObject({
    body: { variables: { phoneNumber: `${sent}470000000` } },
  });
});

test('what an earlier save still changes is shown and stays, and so does what was typed', async () => {
  // The city starts empty and gets 'Paris' before the record brings 'Lille'. The typed value must
  // win, while the untouched fields take the new ones.
  await open({ address: address && { ...address, city: '' } });
  fireEvent.changeText(screen.getByTestId('input-city'), 'Paris');
  await act(async () =>
    patchCustomer({
      firstName: 'Ines',
      phoneNumberParts: { countryCode: '+32', phoneNumber: '470000000' },
      address: address && { ...address, city: 'Lille' },
      profile: { dateOfBirth: '1980-01-31' },
    }),
  );
  expect(screen.getByTestId('input-phoneNumber').props.value).toBe('470000000');
  expect(screen.getByTestId('input-day-dateOfBirth').props.value).toBe('31');

  await save();
  expect(await findSent()).toMatchObject({
    body: {
      variables: {
        firstName: 'Ines',
        phoneNumber: '+32470000000',
        dateOfBirth: '1980-01-31',
        city: 'Paris',
      },
    },
  });
});

test('whoever is typing when the record changes keeps the keyboard', async () => {
  await open();
  // These elements are kept from before the change. A field that was mounted anew would leave them
  // off the screen, and the keyboard would close with it.
  const phoneNumber = screen.getByTestId('input-phoneNumber');
  const day = screen.getByTestId('input-day-dateOfBirth');
  fireEvent.changeText(phoneNumber, '4700');
  fireEvent.changeText(day, '3');
  await act(async () =>
    patchCustomer({
      phoneNumberParts: { countryCode: '+32', phoneNumber: '470000000' },
      profile: { dateOfBirth: '1980-01-31' },
    }),
  );
  expect(phoneNumber).toBeOnTheScreen();
  expect(day).toBeOnTheScreen();
});
