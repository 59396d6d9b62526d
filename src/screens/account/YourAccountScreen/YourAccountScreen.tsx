/*
 * Shows a two-row menu that leads to the customer's details and to the subscription pass. Each row
 * pushes its screen onto the current stack, so going back returns to this menu.
 */
import { useTrackScreenView, YOUR_ACCOUNT_SCREEN } from '@/analytics';
import { Menu } from '@/components/shared/Menu';
import { SubscriptionPassScreen, YourDetailsScreen } from '@/core/navigation/names';
import type { ScreenOptions } from '@/core/navigation/navigator';
import { getTabConfig } from '@/core/navigation/tabs';
import { useNavigation } from '@/core/navigation/useNavigation';
import { i18n } from '@/localisation';

/** A short way to the account, for links. */
export const YourAccountScreen = () => {
  useTrackScreenView(YOUR_ACCOUNT_SCREEN);
  const { push } = useNavigation();
  return (
    <Menu
      theme="light"
      data={[
        {
          title: i18n.t('more.label.yourDetails'),
          leftIcon: 'userFilled',
          // `void` marks the promise of `push` as deliberately not awaited, since the handler has
          // nothing to do afterwards.
          onPress: () => void push({ name: YourDetailsScreen }),
        },
        {
          title: i18n.t('more.label.subscriptionPass'),
          leftIcon: 'train2Filled',
          onPress: () => void push({ name: SubscriptionPassScreen }),
        },
      ]}
    />
  );
};

// Evaluated on each call, so the title and tab settings are read at that moment, not at import.
YourAccountScreen.options = (): ScreenOptions => ({
  topBar: { title: { text: i18n.t('more.label.yourAccount') } },
  statusBar: { visible: true },
  bottomTab: getTabConfig().more,
});
