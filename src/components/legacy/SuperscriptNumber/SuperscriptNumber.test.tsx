/*
 * Checks that digits become raised Unicode characters, including 1 and 3, whose code points lie
 * apart from those of 4 to 9.
 */
import { render, screen } from '@testing-library/react-native';

import { SuperscriptNumber } from './SuperscriptNumber';

test.each([
  [1, '\u00B9'],
  [3, '\u00B3'],
  [4, '\u2074'],
  [9, '\u2079'],
])('%d is raised', (value, text) => {
  render(<SuperscriptNumber value={value} />);
  expect(screen.getByText(text)).toBeOnTheScreen();
});
