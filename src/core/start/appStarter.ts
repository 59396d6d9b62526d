import { ForceUpgradeScreen, GDPRSplashScreen, WhatsNewScreen } from '@/core/navigation/names';
import { setRoot } from '@/core/navigation/navigator';
import {
  getLaunchDarklyFeatureFlagValue,
  LaunchDarklyFeatureFlagKeysEnum,
} from '@/core/services/featureFlags';
import { setWhatsNewViewed } from '@/core/store/slices/launch/slice';
import type { store as theStore } from '@/core/store/store';
import { WHATS_NEW_APP_VERSION } from '@/screens/settings/WhatsNewScreen/version';

import { shouldShowWhatsNew } from './shouldShowWhatsNew';
import { startApp } from './startApp';

const mustUpgrade = () =>
  getLaunchDarklyFeatureFlagValue(LaunchDarklyFeatureFlagKeysEnum.ShowForceUpgradeScreen);

/** Chooses the first root. */
export async function appStarter(store: typeof theStore): Promise<void> {
  const { launch, connectionState } = store.getState();
  const onContinue = () => startApp(store);

  if (connectionState.isConnected && (await mustUpgrade())) {
    void setRoot({ stack: [{ name: ForceUpgradeScreen }] });
  } else if (!launch.GDPRAccepted) {
    // Whoever begins with this version has nothing new to be told.
    store.dispatch(setWhatsNewViewed(WHATS_NEW_APP_VERSION));
    void setRoot({ stack: [{ name: GDPRSplashScreen, passProps: { onContinue } }] });
  } else if (shouldShowWhatsNew(launch.whatsNewViewedVersion)) {
    void setRoot({ stack: [{ name: WhatsNewScreen, passProps: { onContinue } }] });
  } else {
    startApp(store);
  }
}
