import { logScreenView } from '@/analytics';
import { coreScreens } from '@/core/screens/screens';
import type { store as theStore } from '@/core/store/store';
import { accountScreens } from '@/screens/account/screens';
import { bookingsScreens } from '@/screens/bookings/screens';
import { dashboardScreens } from '@/screens/dashboard/screens';
import { loyaltyScreens } from '@/screens/loyalty/screens';
import { passengerInformationScreens } from '@/screens/passengerInformation/screens';
import { searchScreens } from '@/screens/search/screens';
import { settingsScreens } from '@/screens/settings/screens';

import {
  CUSTOMER_SCREENS,
  DashboardScreen,
  GUEST_SCREENS,
  MoreScreen,
  NavBar,
  REGISTERED_SCREENS,
  TicketsScreen,
  YourBookingsScreen,
} from './names';
import type { ScreenName } from './names';
import { closeAll, listenTo, popToRoot, registerComponent } from './navigator';
import { readAllOptionsAgain } from './openScreens';
import { WithScreenProviders } from './registry/WithScreenProviders';
import type { AllScreenMakers } from './screenProps';

/** The screens of all areas. Add a new area here, and a new screen to the list of its area. */
const makers: AllScreenMakers = {
  ...coreScreens,
  ...accountScreens,
  ...bookingsScreens,
  ...dashboardScreens,
  ...loyaltyScreens,
  ...passengerInformationScreens,
  ...searchScreens,
  ...settingsScreens,
};

/** The title component is drawn inside a top bar and needs no providers. */
const registerScreen = <Name extends ScreenName>(store: typeof theStore, name: Name) => {
  const getScreen = makers[name];
  if (name === NavBar) registerComponent(name, getScreen);
  else registerComponent(name, () => WithScreenProviders(store, getScreen()), getScreen);
};

/** Titles and tab labels are options, so redrawing the screens doesn't update them. */
const followMarket = (store: typeof theStore) => {
  let market = store.getState().locale.locale;
  store.subscribe(() => {
    const { locale } = store.getState().locale;
    if (locale === market) return;
    market = locale;
    readAllOptionsAgain();
  });
};

/**
 * Nobody finds the screens of a customer who has signed out. A ticket stays open, since it may be
 * needed at a gate right now, and closes itself if its booking is removed.
 */
const closeForNext = () => {
  void closeAll(CUSTOMER_SCREENS);
  for (const tab of [DashboardScreen, YourBookingsScreen, MoreScreen]) {
    void popToRoot(tab, [TicketsScreen]);
  }
};

const followCustomer = (store: typeof theStore) => {
  const getCustomerId = () => store.getState().user.account?.customerId;
  let customerId = getCustomerId();
  store.subscribe(() => {
    const former = customerId;
    customerId = getCustomerId();
    if (former === customerId) return;
    if (former) closeForNext();
    if (customerId) void closeAll(GUEST_SCREENS);
  });
};

export const registerScreens = (store: typeof theStore) => {
  for (const name of REGISTERED_SCREENS) registerScreen(store, name);
  followMarket(store);
  followCustomer(store);
};

/** Records a view for each screen that appears, under its label if it was opened with one. */
export const registerScreenVisibilityListener = () => {
  listenTo('didAppear', ({ componentName, passProps: { label } }) =>
    logScreenView(typeof label === 'string' ? label : componentName),
  );
};
