import { ForceUpgradeScreen, GDPRSplashScreen, WhatsNewScreen } from '@/core/navigation/names';
import { setRoot } from '@/core/navigation/navigator';
import {
  getLaunchDarklyFeatureFlagValue,
  LaunchDarklyFeatureFlagKeysEnum,
} from '@/core/services/featureFlags';
import { setWhatsNewViewed } from '@/core/store/slices/launch/slice';
import type { store as theStore } from '@/core/store/store';
import { atMost } from '@/platform/atMost';
import { WHATS_NEW_APP_VERSION } from '@/screens/settings/WhatsNewScreen/version';

import { shouldShowWhatsNew } from './shouldShowWhatsNew';
import { startApp } from './startApp';

/**
 * Counts a flag that takes longer as "no". If it turns out later that an update is required, that
 * screen still replaces everything.
 */
async function hasToUpgrade(longestWait: number): Promise<boolean> {
  let isForced = false;
  const looked = getLaunchDarklyFeatureFlagValue(
    LaunchDarklyFeatureFlagKeysEnum.ShowForceUpgradeScreen,
  ).then(value => {
    isForced = value;
    if (isForced) void setRoot({ stack: [{ name: ForceUpgradeScreen }] });
  });
  await atMost(longestWait, looked);
  return isForced;
}

/** Chooses the first root and shows it, after `longestWait` milliseconds at the latest. */
export async function appStarter(store: typeof theStore, longestWait: number): Promise<void> {
  const { launch, connectionState } = store.getState();
  const onContinue = () => startApp(store);

  if (connectionState.isConnected && (await hasToUpgrade(longestWait))) return;

  if (!launch.GDPRAccepted) {
    // A new installation has no "what's new" to show.
    store.dispatch(setWhatsNewViewed(WHATS_NEW_APP_VERSION));
    void setRoot({ stack: [{ name: GDPRSplashScreen, passProps: { onContinue } }] });
  } else if (shouldShowWhatsNew(launch.whatsNewViewedVersion)) {
    void setRoot({ stack: [{ name: WhatsNewScreen, passProps: { onContinue } }] });
  } else {
    startApp(store);
  }
}
