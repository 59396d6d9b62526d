/*
 * Checks the dropdown through the real picker component: what the field shows, what it reports,
 * what is spoken on Android, and which colours each state gets. A small wrapper supplies two
 * documents and a placeholder, and each test overrides only what it needs.
 */
import { Picker } from '@react-native-picker/picker';
import { fireEvent, render, screen } from '@testing-library/react-native';

import { Colours } from '@/components/shared/tokens';
import * as device from '@/config/device';

import { ClosedField } from './ClosedField';
import { Dropdown } from './Dropdown';
import type { DropdownProps } from './Dropdown';

// Copies the exports into a plain object, whose properties a test can replace to pose as another
// platform.
jest.mock('@/config/device', () => ({
  __esModule: true,
  ...jest.requireActual('@/config/device'),
}));

const TravelDocument = (props: Partial<DropdownProps>) => (
  <Dropdown
    label="Document"
    placeholder="Choose"
    items={[
      { label: 'Passport', value: 'P' },
      { label: 'Identity card', value: 'I' },
    ]}
    onValueChange={() => {}}
    {...props}
  />
);

test('shows a placeholder until something is chosen, and reports the choice', () => {
  const choose = jest.fn();
  const { rerender } = render(<TravelDocument onValueChange={choose} />);
  const field = screen.getByRole('combobox', { name: 'Document' });
  expect(field).toHaveTextContent('Choose');

  fireEvent.press(field);
  // The picker reports a position, with the placeholder at 0. So 2 means the second document, and
  // the caller receives its value, "I".
  fireEvent(screen.UNSAFE_getByType(Picker), 'valueChange', 2);
  expect(choose).toHaveBeenCalledWith('I');

  // The dropdown doesn't store the choice. The field shows it only once the parent passes the
  // value back.
  rerender(<TravelDocument value="I" />);
  expect(screen.getByRole('combobox')).toHaveTextContent('Identity card');
});

test('an Android phone says what is chosen', () => {
  jest.replaceProperty(device, 'isIOS', false);
  render(<TravelDocument value="I" />);
  expect(screen.UNSAFE_getByType(Picker).props.accessibilityLabel).toBe('Document, Identity card');
  jest.restoreAllMocks();
});

const { SilverGrey, SteelGrey } = Colours.Greyscale;
const { ErrorRed, ErrorRedLight } = Colours.Messaging;

// Each row gives the expected ground of the box and colour of the line below. In the last row they
// part ways: the box takes the disabled look, while the message stays red.
test.each([
  ['a hint', {}, undefined, SteelGrey],
  ['an error', { error: true }, ErrorRedLight, ErrorRed],
  ['an error of a disabled field', { error: true, disabled: true }, SilverGrey, ErrorRed],
])('%s has its own colour', (_name, state, ground, line) => {
  render(<TravelDocument {...state}>Look at the date</TravelDocument>);

  expect(screen.UNSAFE_getByType(ClosedField).props.style.backgroundColor).toBe(ground);
  expect(screen.getByText('Look at the date')).toHaveStyle({ color: line });
});

// An empty message counts as none, so neither the line nor its icon may appear, even with the
// error flag set.
test('an error without a message shows no line', () => {
  render(<TravelDocument error>{''}</TravelDocument>);
  expect(screen.queryByTestId('textWithIcon')).toBeNull();
});
