import type { Permissions } from './contract';

/** Where no such permission exists, nothing stands against it. */
export const isTrackingAllowed = async ({ getTrackingStatus }: Permissions): Promise<boolean> =>
  ['authorized', 'unavailable'].includes(await getTrackingStatus());
