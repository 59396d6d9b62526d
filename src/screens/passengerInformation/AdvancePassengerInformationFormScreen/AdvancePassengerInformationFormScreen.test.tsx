/*
 * Runs the passenger form inside a simulated phone, with the real store and navigation, and checks
 * what a traveller sees after failed saves, infant changes and a request to replace a document.
 * The helpers open the form on a sample booking, press texts, type into fields by test id and read
 * the error list back as strings. Two tests also look at the phone's server, where a rejected save
 * must leave no request.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';

import { AdvancePassengerInformationFormScreen, FindBookingScreen } from '@/core/navigation/names';
import { push } from '@/core/navigation/navigator';
import { addManualBooking } from '@/data/bookings/slice';
import type { Booking } from '@/data/bookings/state';

import { sampleBookings } from '../../../../simulator/samples/bookings';
import { aPhone } from '../../../../tests/aPhone';

const phone = aPhone();

/**
 * The booking goes into the store before the form is pushed, because the form looks it up by pnr
 * and shows an error view if the passenger isn't found. Positions count from 0, so 1 opens the
 * second passenger's form.
 */
async function open(details: Booking, position = 0) {
  const { reference: pnr, customer, passengers } = details;
  phone.store.dispatch(addManualBooking({ pnr, lastName: customer?.lastName ?? '', details }));
  await phone.show({ stack: [{ name: FindBookingScreen, id: 'below' }] });
  const passProps = {
    pnr,
    passengerUUID: passengers?.[position]?.uuid ?? '',
    onSuccess: jest.fn(),
  };
  await act(() => push('below', { name: AdvancePassengerInformationFormScreen, passProps }));
}

const press = (text: string) => act(async () => fireEvent.press(screen.getByText(text)));
const type = (field: string, text: string) =>
  act(async () => fireEvent.changeText(screen.getByTestId(`input-${field}`), text));
/**
 * The pattern /./ matches any text that isn't empty, so the title comes first and the field names
 * follow in the order they are drawn.
 */
const readErrorList = () =>
  within(screen.getByTestId('notification-error'))
    .getAllByText(/./)
    .map(line => line.props.children);

test('a save with missing entries lists them in a fixed order, reads them out each time, and sends nothing', async () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility').mockClear();
  await open(sampleBookings.documentsMissing());
  expect(screen.queryByTestId('notification-error')).toBeNull();
  // The address is cleared so that a contact field fails together with the document fields.
  await type('email', '');
  await press('Save');

  expect(readErrorList()).toEqual([
    'Please complete the following fields',
    'First name',
    'Last name',
    'Email',
    'Nationality',
    'Gender',
    'Travel document type',
    'Travel document number',
    'Travel document issuing country',
    'Date of birth',
    'Expiry date',
  ]);
  expect(screen.getByText('Email address is required')).toBeTruthy();
  // The second save fails with the same errors, and the announcement must still be made again: two
  // identical calls, not one.
  await press('Save');
  const spoken = readErrorList().join(', ');
  expect(announce.mock.calls).toEqual([[spoken], [spoken]]);
  expect(await phone.server.getRequests()).toEqual([]);
});

test('an infant with one name is marked, not listed, and removing it leaves other errors', async () => {
  await open(sampleBookings.infantWithOneName());
  expect(screen.getByTestId('input-infant.firstName').props.value).toBe('Milo');

  // With the first name filled in, the last name is the one infant field that fails. It is marked
  // at the field, and the list stays away.
  await press('Save');
  expect(screen.getByText('Last name is required')).toBeTruthy();
  expect(screen.queryByTestId('notification-error')).toBeNull();
  expect(await phone.server.getRequests()).toEqual([]);

  // An invalid address gives the form a second error, one that removing the infant must not clear.
  await type('email', 'nora');
  await press('Remove infant');
  expect(screen.queryByText('Last name is required')).toBeNull();
  expect(screen.getByText('Please enter a valid email address')).toBeTruthy();

  // A newly added infant starts empty and doesn't bring back the name Milo.
  await press('Add an infant');
  expect(screen.getByTestId('input-infant.firstName').props.value).toBe('');
});

test('a recorded document can only be provided again, with empty fields', async () => {
  await open(sampleBookings.documentsMissing(), 1);
  expect(screen.queryByTestId('input-travelDocumentNumber')).toBeNull();

  await press('Provide your details again');
  expect(screen.getByTestId('input-travelDocumentNumber').props.value).toBe('');
  expect(screen.queryByText('Provide your details again')).toBeNull();
});
