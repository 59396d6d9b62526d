/*
 * Draws a choice for each permission and a switch for each feature flag, from the phone's state in
 * the world. Nothing is stored here: a control sends just the one entry that was changed, such as
 * `{ location: 'denied' }`, through `changePhone`.
 */
import type { PermissionAnswer, PhonePermission } from '@/platform/recorder/contract';

import { choice, toggle } from '../draw';
import { changePhone } from '../world';
import type { WorldDescription } from '../world';

/**
 * The keys are the values that are sent, and their order is the order of the options.
 */
const answers: Record<PermissionAnswer, string> = {
  undetermined: 'Not asked yet',
  granted: 'Allowed',
  denied: 'Refused',
  blocked: 'Refused for good',
};

const permissionTitles: Record<PhonePermission, string> = {
  location: 'Location',
  notifications: 'Notifications',
  tracking: 'Tracking',
};

export function drawPermissions({ phone }: WorldDescription): HTMLElement[] {
  return Object.entries(permissionTitles).map(([permission, title]) =>
    choice(
      `permission-${permission}`,
      title,
      answers,
      phone.permissions[permission as PhonePermission],
      answer => changePhone({ permissions: { [permission]: answer } }),
    ),
  );
}

/** Turns "show-promo-widget" into "Show promo widget". */
const spoken = (flag: string) => flag.charAt(0).toUpperCase() + flag.slice(1).replaceAll('-', ' ');

/**
 * The flags come from the world, so a new one gets its switch without a change here.
 */
export function drawFlags({ phone }: WorldDescription): HTMLElement[] {
  return Object.entries(phone.flags).map(([flag, isOn]) =>
    toggle(`flag-${flag}`, spoken(flag), isOn, value => changePhone({ flags: { [flag]: value } })),
  );
}
