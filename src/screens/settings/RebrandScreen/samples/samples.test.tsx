/*
 * Tests the samples that have behaviour of their own: the security code, the notification that
 * fades in, the top bar and the form. Each test renders one sample, acts on it as a user would and
 * checks the visible text or the alert, which is mocked.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { Dropdown } from '@/components/shared/Dropdown';
import { createStore } from '@/core/store/store';
import { showAlert } from '@/platform/alerts';

import { RebrandConfirmationCode } from './RebrandConfirmationCode';
import { RebrandFormInputs } from './RebrandFormInputs';
import { RebrandNotification } from './RebrandNotification';
import { RebrandTopNav } from './RebrandTopNav';

// Jest hoists this above the imports, so the samples get the mock too.
jest.mock('@/platform/alerts', () => ({ showAlert: jest.fn() }));

/**
 * The async act also waits for work that a press starts in promises, such as form validation.
 */
const press = (name: string) =>
  act(async () => fireEvent.press(screen.getByRole('button', { name })));

test('a security code has six characters', async () => {
  render(<RebrandConfirmationCode />);
  const field = screen.getByTestId('code-field-code');

  fireEvent.changeText(field, '12345');
  await press('Verify');
  expect(screen.getByText('Must be 6 characters')).toBeTruthy();
  // Calls to the mock add up over a file, so this relies on no earlier test raising an alert.
  expect(showAlert).not.toHaveBeenCalled();

  fireEvent.changeText(field, '123456');
  await press('Verify');
  expect(showAlert).toHaveBeenCalledWith('Security code', '{"code":"123456"}');
});

test('the last notification fades in, and returns right after it was closed', async () => {
  render(<RebrandNotification />);
  // The button is found by its icon, since its text changes with each press.
  const toggle = () => act(async () => fireEvent.press(screen.getByTestId('icon-train')));

  await toggle();
  expect(screen.getByText('Notification faded in!')).toBeTruthy();
  await toggle();
  expect(screen.getByText('Press to fade in!')).toBeTruthy();
});

test('the top bar keeps its text in another mode, and Cancel clears it', async () => {
  // Without initial metrics, the provider would wait for a native measurement that never comes in
  // a test, and render no children.
  const metrics = {
    frame: { x: 0, y: 0, width: 390, height: 844 },
    insets: { top: 0, right: 0, bottom: 0, left: 0 },
  };
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <RebrandTopNav onClose={jest.fn()} />
    </SafeAreaProvider>,
  );
  fireEvent.changeText(screen.getByTestId('input-topNav'), 'Lille');
  await press('Toggle mode');
  expect(screen.getByTestId('input-topNav')).toHaveProp('value', 'Lille');
  await press('Cancel');
  expect(screen.getByTestId('input-topNav')).toHaveProp('value', '');
});

test('a complete date of birth shows the errors of all fields; a valid form its values', async () => {
  const type = (field: string, text: string) =>
    act(async () => fireEvent.changeText(screen.getByTestId(`input-${field}`), text));
  render(
    <Provider store={createStore()}>
      <RebrandFormInputs />
    </Provider>,
  );
  await type('day-dateOfBirth', '21');
  await type('month-dateOfBirth', '11');
  // Day and month alone must not show errors yet; the year completes the date and brings up those
  // of the untouched fields.
  expect(screen.queryByText('Please enter your password.')).toBeNull();
  await type('year-dateOfBirth', '1987');
  expect(screen.getByText('Please enter your password.')).toBeTruthy();
  expect(screen.getByText('Nationality is required')).toBeTruthy();

  await type('email', 'marlow@example.com');
  await type('password', 'a secret');
  // Calls the dropdown's handler directly instead of opening its list.
  await act(async () => screen.UNSAFE_getByType(Dropdown).props.onValueChange('GBR'));
  await press('Log in');
  // Takes the last call, as earlier tests may have left others. The empty array lets the check of
  // the title fail plainly if there was none.
  const [title, values] = jest.mocked(showAlert).mock.lastCall ?? [];
  expect(title).toBe('Form Values');
  expect(values).toContain('marlow@example.com');
  // The password must not appear in the alert.
  expect(values).not.toContain('a secret');
});
