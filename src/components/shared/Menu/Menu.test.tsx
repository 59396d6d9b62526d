/*
 * Renders menus of one row and checks them by role, test id and style: the action on a press, the
 * tick with the arrow hidden, and the colours while pressed.
 */
import { fireEvent, render, screen, within } from '@testing-library/react-native';

import { Colours } from '@/components/shared/tokens';

import { Menu } from './Menu';

test('a press on a row runs its action', () => {
  const open = jest.fn();
  render(<Menu data={[{ title: 'Personal information', onPress: open }]} />);

  fireEvent.press(screen.getByRole('menuitem', { name: 'Personal information' }));

  expect(open).toHaveBeenCalledTimes(1);
});

test('the selected row has a tick, and no arrow if those are hidden', () => {
  render(<Menu hideRightIcons data={[{ title: 'Français', isSelected: true }]} />);
  // The test id is built from the title in camel case, here without the cedilla, and the search
  // stays inside that row.
  const row = within(screen.getByTestId('menuItem-francais'));

  expect(row.getByTestId('icon-tickInCircleFilled')).toBeTruthy();
  expect(row.queryByTestId('icon-chevronBrandedRight')).toBeNull();
});

test('a row changes its look while pressed', () => {
  render(<Menu theme="light" data={[{ title: 'Help' }]} />);

  // No press-out follows, so the row is still in its pressed state when the colours are read.
  fireEvent(screen.getByRole('menuitem'), 'pressIn');

  expect(screen.getByText('Help')).toHaveStyle({ color: Colours.Core.CoreBlue });
  expect(screen.getByRole('menuitem')).toHaveStyle({ backgroundColor: Colours.Greyscale.MistGrey });
});
