/*
 * Checks the colours as a pure function first, then the rendered button's role, checked state and
 * response to presses. The expected colours come from the same tokens as the real ones, so a
 * changed token value doesn't break the table, but a different choice of token does.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { Colours } from '@/components/shared/tokens';

import { getButtonColors } from './colours';
import type { RadioButtonState } from './colours';
import { RadioButton } from './RadioButton';

const { White, CloudGrey, SteelGrey } = Colours.Greyscale;
const { CoreBlue } = Colours.Core;
const { ErrorRed, ErrorRedLight } = Colours.Messaging;

// Covers each variant with every mix of checked and disabled. The last two rows add an error to a
// checked and to a disabled button, and expect the same colours for both, since an error outranks
// the rest.
test.each<[RadioButtonState, ground: string, rim: string, dot: string]>([
  [{ variant: 'dark' }, White, White, White],
  [{ variant: 'dark', checked: true }, White, White, CoreBlue],
  [{ variant: 'dark', disabled: true }, 'transparent', White, 'transparent'],
  [{ variant: 'dark', checked: true, disabled: true }, White, White, SteelGrey],
  [{ variant: 'light' }, White, CloudGrey, White],
  [{ variant: 'light', checked: true }, CoreBlue, CoreBlue, White],
  [{ variant: 'light', disabled: true }, 'transparent', SteelGrey, 'transparent'],
  [{ variant: 'light', checked: true, disabled: true }, SteelGrey, SteelGrey, White],
  [{ variant: 'dark', checked: true, error: true }, ErrorRedLight, ErrorRed, ErrorRedLight],
  [{ variant: 'light', disabled: true, error: true }, ErrorRedLight, ErrorRed, ErrorRedLight],
])('the colours of %j', (state, outerBackground, outerBorderColor, innerBackground) => {
  expect(getButtonColors(state)).toEqual({ outerBackground, outerBorderColor, innerBackground });
});

test("says whether it is selected, and can't be pressed while disabled", () => {
  const choose = jest.fn();
  const { rerender } = render(<RadioButton aria-label="Adult" checked onPress={choose} />);
  fireEvent.press(screen.getByRole('radio', { name: 'Adult', checked: true }));
  expect(choose).toHaveBeenCalledTimes(1);

  // Leaves out checked, which then falls back to false. The call count must stay at the 1 from the
  // press above.
  rerender(<RadioButton aria-label="Adult" disabled onPress={choose} />);
  fireEvent.press(screen.getByRole('radio', { name: 'Adult', checked: false }));
  expect(choose).toHaveBeenCalledTimes(1);
});
