import { useEffect, useEffectEvent } from 'react';
import { AccessibilityInfo } from 'react-native';

/**
 * Reads out a text when it appears or changes, or when `occasion` does if there is one. Only phones
 * need it: browsers read `role="alert"` and `aria-live`.
 */
export function useAnnouncement(text: string | undefined, occasion: unknown = text): void {
  const announce = useEffectEvent(() => {
    if (text) AccessibilityInfo.announceForAccessibility(text);
  });
  useEffect(() => announce(), [occasion]);
}
