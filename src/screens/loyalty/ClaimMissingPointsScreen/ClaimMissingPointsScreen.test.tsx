/*
 * Takes one signed-in member through four claims in a row on the same open screen, checking the
 * text shown and, for two of them, what is read out. The steps build on one another, so their
 * order matters: what is left in the field after one claim decides whether the next has to type a
 * reference first.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';

import { ClaimMissingPointsScreen } from '@/core/navigation/names';
import { refetchCustomer } from '@/data/customer/refetchCustomer';
import { logIn } from '@/data/identity';

import { SAMPLE_PASSWORD, sampleCustomers } from '../../../../simulator/samples/customers';
import { aPhone } from '../../../../tests/aPhone';

const phone = aPhone();

const press = (name: string) =>
  act(async () => fireEvent.press(screen.getByRole('button', { name })));

test('the outcome of a claim is read out, and isn’t called a refusal if it wasn’t sent or its points are pending', async () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility');
  await logIn({ email: sampleCustomers.tier1.email, password: SAMPLE_PASSWORD });
  await refetchCustomer();
  await phone.show({ stack: [{ name: ClaimMissingPointsScreen }] });
  await phone.server.change({
    faults: [{ operation: 'claimIdentityMissingPoints', kind: 'drop', times: 1 }],
  });
  fireEvent.changeText(screen.getByLabelText(/^Booking reference/), 'PST001');
  await press('Claim points');
  expect(await screen.findByText(/^Sorry, something went wrong/)).toBeTruthy();

  // Nothing is typed again: a claim that failed keeps its reference in the field.
  await press('Claim points');
  expect(await screen.findByText('Success')).toBeTruthy();
  expect(announce).toHaveBeenLastCalledWith('Success, Your points appear 24 hours after travel.');

  // The success emptied the field, so the same reference is entered anew.
  fireEvent.changeText(screen.getByLabelText(/^Booking reference/), 'PST001');
  await press('Claim points');
  expect(await screen.findByText(/^Points for this booking are pending/)).toBeTruthy();
  expect(screen.queryByText('Success')).toBeNull();

  // Six characters, like a real reference. A shorter one would stop at the form's own check and
  // never be sent.
  fireEvent.changeText(screen.getByLabelText(/^Booking reference/), 'NOBODY');
  await press('Claim points');
  expect(await screen.findByText(/^Sorry, we couldn't add your points/)).toBeTruthy();
  expect(announce).toHaveBeenLastCalledWith(expect.stringContaining('double-check your booking'));
});
