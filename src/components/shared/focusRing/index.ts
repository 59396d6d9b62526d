import type { FocusEvent } from 'react-native';

/** Phones mark the focused element by themselves. */
export function installFocusRing() {}

export const ringInside = {};

export const isFocusVisible = (_event: FocusEvent) => true;
