import type { Permissions } from './contract';

/** Systems without this permission allow tracking. */
export const isTrackingAllowed = async ({ getTrackingStatus }: Permissions): Promise<boolean> =>
  ['authorized', 'unavailable'].includes(await getTrackingStatus());
