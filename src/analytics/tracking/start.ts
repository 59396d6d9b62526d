import { crashReports } from '@/platform/crashReports';
import { push } from '@/platform/push';
import { tagManagement } from '@/platform/tagManagement';

import { closeDelivery, openDelivery } from './delivery';
import { getEnv, isProduction, isTrackedEnvironment } from './environment';

/** Rejects if the service doesn't start. */
export async function initialiseTealium(): Promise<void> {
  const hasStarted = await tagManagement.start({
    account: 'corvanta',
    profile: 'mobile',
    isProduction: isProduction(),
  });
  if (hasStarted) return;

  const error = new Error(`Tealium could not be initialized for ${getEnv()} environment`);
  crashReports.captureError(error);
  throw error;
}

const tellPushServiceWhoVisits = async () =>
  push.associateIdentifier('AA_visitorID', await tagManagement.getVisitorId());

/** Never fails. Without tag management the app goes on, and there is no second attempt. */
export async function initialiseTracking(): Promise<void> {
  if (!isTrackedEnvironment()) {
    // The service ignores messages if it wasn't started, but the recorder shows them.
    openDelivery();
    return;
  }

  try {
    await initialiseTealium();
    openDelivery();
    tellPushServiceWhoVisits().catch(() => undefined);
    console.info('Analytics initialised');
  } catch {
    closeDelivery();
    console.info('Analytics could not be initialised');
  }
}
