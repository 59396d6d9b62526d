/*
 * Sample menus for a page of component states, drawn from one shared list of rows in the default
 * dark theme, in the light theme and without right icons.
 */
import type { Specimens } from '@/components/shared/StatesPage/specimens';

import { Menu } from './Menu';
import type { MenuItem } from './MenuRow';

/**
 * The third row has no left icon, but its text still lines up with the others, because they make
 * the menu keep a column of 16 free.
 */
const rows: MenuItem[] = [
  { title: 'Personal information', leftIcon: 'userFilled' },
  { title: 'Saved payment cards', subTitle: 'Two cards', leftIcon: 'cardFilled' },
  { title: 'Terms and conditions', rightIcon: 'link' },
  {
    title: 'Datenschutzeinstellungen und Benachrichtigungen verwalten',
    subTitle: 'Einwilligungen',
    leftIcon: 'privacyFilled',
    isSelected: true,
  },
];

export const specimens: Specimens = {
  dark: { isWide: true, Draw: () => <Menu data={rows} /> },
  light: { isWide: true, Draw: () => <Menu data={rows} theme="light" /> },
  'without right icons': {
    isWide: true,
    // The selected row keeps its tick here, since the flag only hides the icon at the far right.
    Draw: () => <Menu data={rows} theme="light" hideRightIcons />,
  },
};
