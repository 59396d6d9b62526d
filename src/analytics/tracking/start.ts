import { crashReports } from '@/platform/crashReports';
import { push } from '@/platform/push';
import { tagManagement } from '@/platform/tagManagement';

import { closeDelivery, openDelivery } from './delivery';
import { getEnv, isProduction, isTrackedEnvironment } from './environment';

/** Fails when the service doesn't start. */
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

/** Never fails: without tag management the app goes on, and nothing is tried again. */
export async function initialiseTracking(): Promise<void> {
  if (!isTrackedEnvironment()) {
    // The service ignores what it gets without a start; a recorder in its place still shows it.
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
