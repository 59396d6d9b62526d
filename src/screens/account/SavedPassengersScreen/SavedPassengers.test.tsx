/*
 * Drives SavedPassengers as a user would, by button names, field labels and the texts on show,
 * with a real store around it. The sheets move by timers, so the clock is faked and pushed on
 * after each press. Each test starts with a new store and an empty list.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { bindStore } from '@/core/store/access';
import { createStore } from '@/core/store/store';

import { getPassengerInitials } from './savedPassenger';
import { SavedPassengers } from './SavedPassengers';

/**
 * With the metrics given, the provider draws its children at once instead of waiting for a native
 * measurement that doesn't come in a test.
 */
const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};
const onSuccess = jest.fn();

beforeEach(() => {
  jest.useFakeTimers();
  onSuccess.mockClear();
  const store = createStore();
  // Must come before the render, because the add form reads the locale from the store the first
  // time it is drawn.
  bindStore(store);
  render(
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={metrics}>
        <SavedPassengers onSuccess={onSuccess} />
      </SafeAreaProvider>
    </Provider>,
  );
});
afterEach(() => jest.useRealTimers());

/** Waits until the sheet has moved. */
const press = async (name: string) => {
  // The asynchronous act lets the form's checks, which are promises, settle before the test goes
  // on.
  await act(async () => fireEvent.press(screen.getByRole('button', { name })));
  await act(() => jest.advanceTimersByTimeAsync(1000));
};
/**
 * Matches just the start of a label, so whatever follows it doesn't matter.
 */
const type = (label: string, text: string) =>
  act(async () => fireEvent.changeText(screen.getByLabelText(new RegExp(`^${label}`)), text));
const readRows = () => screen.queryAllByTestId('passengerItem');

async function add(firstName: string) {
  await press('Add passenger');
  await type('First name', firstName);
  await type('Last name', 'Ashgrove');
  // The space at the end must be trimmed before the check, or the address would be refused.
  await type('Email', 'a@example.org ');
  await press('Save');
}

test('passengers are added, edited in their place, and deleted after a question', async () => {
  expect(screen.getByText('You have no saved passengers')).toBeTruthy();
  await add(' Zoë ');
  await add('Tom');
  expect(screen.queryByText('You have no saved passengers')).toBeNull();

  await press('Zoë Ashgrove');
  await press('Edit');
  await type('First name', 'Ines');
  await type('Recipient', '40118263');
  await press('Save changes');
  // The `s` flag lets the dot match the line break between name and number.
  expect(readRows()[0]).toHaveTextContent(/Ines Ashgrove.*308381100 40118263/s);
  expect(readRows()[1]).toHaveTextContent(/Tom Ashgrove$/);

  await press('Tom Ashgrove');
  await press('Delete');
  await press('Cancel');
  expect(readRows()).toHaveLength(2);
  await press('Tom Ashgrove');
  // The first press opens the question and the second one confirms it.
  await press('Delete');
  await press('Delete');
  expect(readRows()).toHaveLength(1);
  // Two additions, one edit and one deletion; the cancelled deletion doesn't count.
  expect(onSuccess).toHaveBeenCalledTimes(4);
});

test('a second press while the sheet closes keeps the changes', async () => {
  await add('Tom');
  await press('Tom Ashgrove');
  await press('Edit');
  await type('First name', 'Ines');
  // Found once and pressed twice without moving the clock, so the second press meets a sheet that
  // is still closing.
  const save = screen.getByRole('button', { name: 'Save changes' });
  await act(async () => fireEvent.press(save));
  await act(async () => fireEvent.press(save));
  expect(readRows()[0]).toHaveTextContent(/Ines Ashgrove/);
});

test('a wrong field says why until it is corrected, and the sheet stays open', async () => {
  await press('Add passenger');
  await type('First name', '  ');
  await type('Last name', 'O’Hara');
  await type('Email', 'nobody');
  await press('Save');
  expect(screen.getByText('First name is required')).toBeTruthy();
  expect(screen.getByText("Sorry, we can't accept special characters")).toBeTruthy();
  expect(screen.getByText('Invalid email format')).toBeTruthy();

  // Typing alone removes the message, without a second press on save.
  await type('First name', 'Ada');
  expect(screen.queryByText('First name is required')).toBeNull();
  expect(onSuccess).not.toHaveBeenCalled();
});

test('the list takes 16 passengers, and one more after a deletion', async () => {
  // Names of growing length, from Adaa on, so that each row can be found by its own name.
  for (let count = 1; count <= 16; count++) await add(`Ada${'a'.repeat(count)}`);
  await press('Add passenger');
  expect(screen.getByText('You have reached the maximum number of passengers')).toBeTruthy();
  await act(async () => fireEvent.press(screen.getByTestId('button-action-close')));
  await act(() => jest.advanceTimersByTimeAsync(1000));

  await press('Adaa Ashgrove');
  await press('Delete');
  await press('Delete');
  // After the deletion 15 are left, so the form opens again and the list is back at 16.
  await add('Ada');
  expect(readRows()).toHaveLength(16);
});

// The case is kept as typed, and a single missing name is enough for N/A.
test.each([
  [{ firstName: 'zoë', lastName: 'Ashgrove' }, 'zA'],
  [{ firstName: '', lastName: 'Ashgrove' }, 'N/A'],
  [undefined, 'N/A'],
])('the initials of %j are %p', (passenger, initials) => {
  expect(getPassengerInitials(passenger)).toBe(initials);
});
