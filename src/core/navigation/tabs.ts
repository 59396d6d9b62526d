import bookAndroidOff from '@/assets/tabs/bookAndroidOff.png';
import bookAndroidOn from '@/assets/tabs/bookAndroidOn.png';
import bookOff from '@/assets/tabs/bookOff.png';
import bookOn from '@/assets/tabs/bookOn.png';
import homeAndroidOff from '@/assets/tabs/homeAndroidOff.png';
import homeAndroidOn from '@/assets/tabs/homeAndroidOn.png';
import homeOff from '@/assets/tabs/homeOff.png';
import homeOn from '@/assets/tabs/homeOn.png';
import moreAndroidOff from '@/assets/tabs/moreAndroidOff.png';
import moreAndroidOn from '@/assets/tabs/moreAndroidOn.png';
import moreOff from '@/assets/tabs/moreOff.png';
import moreOn from '@/assets/tabs/moreOn.png';
import yourBookingsAndroidOff from '@/assets/tabs/yourBookingsAndroidOff.png';
import yourBookingsAndroidOn from '@/assets/tabs/yourBookingsAndroidOn.png';
import yourBookingsOff from '@/assets/tabs/yourBookingsOff.png';
import yourBookingsOn from '@/assets/tabs/yourBookingsOn.png';
import { isAndroid } from '@/config/device';
import { i18n } from '@/localisation';

import { BookingMagnetScreen, DashboardScreen, MoreScreen, YourBookingsScreen } from './names';
import { toUncheckedScreen } from './navigator';
import type { Root } from './navigator';

/** Positions in the tab bar. Merge one as `bottomTabs.currentTabIndex` to switch to that tab. */
export const TAB_HOME = 0;
export const TAB_BOOK = 1;
export const TAB_YOUR_BOOKINGS = 2;
export const TAB_MORE = 3;

const pictures = isAndroid
  ? {
      home: { icon: homeAndroidOff, selectedIcon: homeAndroidOn },
      book: { icon: bookAndroidOff, selectedIcon: bookAndroidOn },
      yourBookings: { icon: yourBookingsAndroidOff, selectedIcon: yourBookingsAndroidOn },
      more: { icon: moreAndroidOff, selectedIcon: moreAndroidOn },
    }
  : {
      home: { icon: homeOff, selectedIcon: homeOn },
      book: { icon: bookOff, selectedIcon: bookOn },
      yourBookings: { icon: yourBookingsOff, selectedIcon: yourBookingsOn },
      more: { icon: moreOff, selectedIcon: moreOn },
    };

/** The `bottomTab` options of each tab, in the current language. */
export const getTabConfig = () => {
  const book = { text: i18n.t('common.tabs.book'), ...pictures.book };
  return {
    dashboard: { text: i18n.t('common.tabs.home'), ...pictures.home },
    bookingMagnetVireo: book,
    bookingMagnet: book,
    yourBookings: { text: i18n.t('common.tabs.yourbookings'), ...pictures.yourBookings },
    more: { text: i18n.t('common.tabs.more'), ...pictures.more },
  };
};

/**
 * A tab's first screen has its own name as its id, so that any code can open a screen on that tab.
 * With an undefined label, analytics records the screen under its name.
 */
const TAB_ROOTS = [DashboardScreen, BookingMagnetScreen, YourBookingsScreen, MoreScreen] as const;

export const getTabs = (): Root => ({
  bottomTabs: TAB_ROOTS.map(name => ({
    stack: [toUncheckedScreen({ name, id: name, passProps: { label: undefined } })],
  })),
});
