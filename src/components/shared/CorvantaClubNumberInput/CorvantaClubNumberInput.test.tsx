/*
 * Checks what the membership number field reports and how its borders show focus.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { Colours } from '@/components/shared/tokens';

import { CorvantaClubNumberInput } from './CorvantaClubNumberInput';

// The first number has no prefix and is reported as typed. The second loses its space, then
// matches as prefix plus 8 digits, and only the last 8 are reported.
test.each(['12345678', '308381100 12345678'])(
  'shows the prefix, but reports only the digits behind it: %s',
  typed => {
    const change = jest.fn();
    render(<CorvantaClubNumberInput name="member" onChange={change} />);

    fireEvent.changeText(screen.getByTestId('input-member'), typed);

    expect(screen.getByText('308381100')).toBeOnTheScreen();
    expect(change).toHaveBeenCalledWith('12345678');
  },
);

test('an error shows only in the line below, focus in box and prefix', () => {
  render(<CorvantaClubNumberInput name="member" isError errorLabel="Enter 8 digits" />);
  const prefix = screen.getByTestId('inline-prefix');
  expect(screen.getByText('Enter 8 digits')).toBeOnTheScreen();
  expect(prefix).toHaveStyle({ borderColor: Colours.Greyscale.CloudGrey });

  fireEvent(screen.getByTestId('input-member'), 'focus');
  expect(prefix).toHaveStyle({ borderColor: Colours.Core.CoreBlue });
  // The box around prefix and input is reached from the prefix, as it has no test id.
  expect(prefix.parent?.parent).toHaveStyle({ borderColor: Colours.Core.CoreBlue });
});
