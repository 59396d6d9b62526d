/*
 * Tells the traveller that the account is deleted and leads back to the home tab. It shows the
 * same `Success` content as the sheet of the other leaving screens, but as a screen with its own
 * top bar. The button leaves by dismissing the modal.
 */
import { SafeAreaView } from 'react-native-safe-area-context';

import { Colours } from '@/components/shared/tokens';
import { DashboardScreen } from '@/core/navigation/names';
import { mergeOptions } from '@/core/navigation/navigator';
import type { ScreenOptions } from '@/core/navigation/navigator';
import { TAB_HOME } from '@/core/navigation/tabs';
import { useNavigation } from '@/core/navigation/useNavigation';
import { i18n } from '@/localisation';

import { Success } from './SuccessSheet';

const { Charcoal, White } = Colours.Greyscale;

const texts = {
  heading: 'accountOptions.deleteYourAccount.succssHeading',
  message: 'accountOptions.deleteYourAccount.succssMessage',
  button: 'accountOptions.deleteYourAccount.succssCta',
} as const;

/** Covers everything until the traveller returns to the home tab, as a guest. */
export const AccountDeletedScreen = () => {
  const { dismissModal } = useNavigation();
  // The tab is chosen before the modal is dismissed, so that home is what appears underneath.
  const returnHome = () => {
    mergeOptions(DashboardScreen, { bottomTabs: { currentTabIndex: TAB_HOME } });
    void dismissModal();
  };
  return (
    <SafeAreaView edges={['bottom']} style={{ flex: 1 }}>
      <Success texts={texts} onPressButton={returnHome} />
    </SafeAreaView>
  );
};

// With neither a back button nor a pop gesture, the way on is the button in the content.
AccountDeletedScreen.options = (): ScreenOptions => ({
  topBar: {
    title: { text: i18n.t('accountOptions.deleteYourAccount.succssTitle'), colour: Charcoal },
    background: White,
    backButton: { visible: false },
  },
  statusBar: { style: 'dark' },
  layout: { background: White },
  popGesture: false,
});
