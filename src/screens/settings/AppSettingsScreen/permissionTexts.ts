import { isIOS } from '@/config/device';
import type { LocationPermission } from '@/core/store/slices/permissions/state';
import type { TranslationKey } from '@/localisation';

export function notificationText(isAllowed: boolean, hasOptionOn: boolean): TranslationKey {
  if (!isAllowed) return 'notifications.text.turnOff';
  return hasOptionOn ? 'notifications.text.turnOn' : 'notifications.location.off';
}

/** Android doesn't tell when the location may be used, nor whether it was refused for good. */
export function locationText({
  locationPermissionEnabled: isAllowed,
  locationPermissionEnabledOnlyWhileUsing: isOnlyWhileUsing,
  locationNeverAskAgain: isRefusedForGood,
}: LocationPermission): TranslationKey {
  if (!isIOS) return isAllowed ? 'notifications.text.turnOn' : 'notifications.location.off';
  if (!isAllowed) {
    return isRefusedForGood ? 'notifications.location.never' : 'notifications.location.off';
  }
  return isOnlyWhileUsing
    ? 'notifications.location.onlyWhileUsingTheApp'
    : 'notifications.location.always';
}
