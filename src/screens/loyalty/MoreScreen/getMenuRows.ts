/*
 * Builds the rows of the More menu from plain facts about the traveller. The full list is written
 * in display order, each row with an optional condition, and a filter at the end drops the rows
 * whose condition is false. Pressing a row opens a screen or logs out through the functions passed
 * in, so the list can be built and tested without a navigator. Some rows also report the press to
 * analytics first.
 */
import { ANALYTICS_EVENT, sendDataLayer } from '@/analytics';
import type { MenuItem } from '@/components/shared/Menu';
import * as ScreenNames from '@/core/navigation/names';
import { toUncheckedScreen } from '@/core/navigation/navigator';
import type { Screen } from '@/core/navigation/navigator';
import { i18n } from '@/localisation';
import { isOverseas } from '@/screens/loyalty/rules/isOverseas';

export type MenuRow = MenuItem & { name: string };

type Traveller = {
  /**
   * Decides only about the subscription pass, which is for signed-in travellers whose market isn't
   * overseas: the tests expect it for be-fr but not for uk-en.
   */
  market: string;
  isSignedIn: boolean;
  isMember: boolean;
  hasLowestFareFinder: boolean;
};

type Ways = { push: (screen: Screen) => Promise<void>; logoutUser: () => Promise<void> };

/**
 * The event is sent without waiting for it, so the screen opens without delay.
 */
const trackPromotion = (label: string) =>
  void sendDataLayer({
    event: ANALYTICS_EVENT.INTERNAL_PROMOTION,
    category: 'InteractionEvent',
    action: 'Click',
    name: 'ClickEvent',
    label,
  });

/** The menu rows for this traveller, in the current language. */
export function getMenuRows(
  { market, isSignedIn, isMember, hasLowestFareFinder }: Traveller,
  { push, logoutUser }: Ways,
): MenuRow[] {
  // Returns a handler and opens nothing itself; the push happens when the row is pressed. A
  // handler that does something else first must therefore call the result too, as in open(name)(),
  // or no screen would open.
  const open = (name: Screen['name']) => () => void push(toUncheckedScreen({ name }));
  // Display order is the order of this list. A row without isShown is for everybody, so a new row
  // that needs a condition must state it.
  const rows: (MenuRow & { isShown?: boolean })[] = [
    {
      name: 'yourAccount',
      isShown: isSignedIn,
      leftIcon: 'userFilled',
      title: i18n.t('more.label.yourAccount'),
      onPress: open(ScreenNames.YourDetailsScreen),
    },
    {
      name: 'clubCorvanta',
      isShown: isMember,
      leftIcon: 'clubCardFilled',
      title: i18n.t('more.label.clubCorvanta'),
      onPress: open(ScreenNames.ClubCorvantaScreen),
    },
    {
      name: 'subscriptionPass',
      isShown: isSignedIn && !isOverseas(market),
      leftIcon: 'train2Filled',
      title: i18n.t('more.label.subscriptionPass'),
      onPress: () => {
        trackPromotion('Menu - Subscription PAss');
        open(ScreenNames.SubscriptionPassScreen)();
      },
    },
    {
      name: 'enterBookingRef',
      leftIcon: 'bookingReferenceFilled',
      title: i18n.t('more.label.bookingRef'),
      onPress: open(ScreenNames.FindBookingScreen),
    },
    {
      name: 'liveTrainTimes',
      leftIcon: 'clockFilled',
      title: i18n.t('more.label.liveTrainTimes'),
      // This row has an analytics event of its own and doesn't go through trackPromotion.
      onPress: () => {
        void sendDataLayer({ event: ANALYTICS_EVENT.LIVE_TRAIN_TIMES });
        open(ScreenNames.LiveTrainTimesScreen)();
      },
    },
    {
      name: 'travelNews',
      leftIcon: 'infoFilled',
      title: i18n.t('more.label.travelNews'),
      onPress: open(ScreenNames.TravelNewsScreen),
    },
    {
      name: 'lowestFareFinder',
      isShown: hasLowestFareFinder,
      leftIcon: 'ticketsFilled',
      title: i18n.t('more.label.lowestFareFinder'),
      onPress: () => {
        trackPromotion('Menu - Lowest Fare Finder');
        open(ScreenNames.LFFScreen)();
      },
    },
    {
      name: 'helpAndFeedback',
      leftIcon: 'helpFilled',
      title: i18n.t('more.label.helpAndFeedback'),
      onPress: open(ScreenNames.HelpAndFeedbackScreen),
    },
    {
      name: 'appSettings',
      leftIcon: 'settingsFilled',
      title: i18n.t('more.vireo.label.appSettings'),
      onPress: open(ScreenNames.AppSettingsScreen),
    },
    {
      name: 'logout',
      isShown: isSignedIn,
      leftIcon: 'logoutFilled',
      title: i18n.t('more.label.logout'),
      onPress: () => void logoutUser(),
    },
  ];
  // The default applies only where isShown is undefined, so false still removes a row. For a guest
  // in uk-en without the fare finder, five of the ten rows remain: booking reference, live times,
  // news, help and settings.
  return rows.filter(({ isShown = true }) => isShown);
}
