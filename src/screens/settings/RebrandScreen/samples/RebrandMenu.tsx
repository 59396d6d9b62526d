/*
 * Shows the same two rows in two menus, first with the light theme and then with the menu's own
 * default; the rows' presses do nothing.
 */
import { Menu } from '@/components/shared/Menu';
import type { MenuItem } from '@/components/shared/Menu';

import { FullWidth } from '../components/FullWidth';

const rows: MenuItem[] = [
  { title: 'Menu text 1', leftIcon: 'bin', onPress: () => {} },
  { title: 'Menu text 2', leftIcon: 'bin', rightIcon: 'clock', onPress: () => {} },
];

export const RebrandMenu = () => (
  <FullWidth>
    <Menu data={rows} theme="light" />
    <Menu data={rows} />
  </FullWidth>
);
