import { useSyncExternalStore } from 'react';

/** Something outside React that is on or off, and that components can follow. */
export function createSwitch() {
  const listeners = new Set<() => void>();
  let isOn = false;

  const subscribe = (onChange: () => void) => {
    listeners.add(onChange);
    return () => void listeners.delete(onChange);
  };
  return {
    set: (on: boolean) => {
      isOn = on;
      listeners.forEach(onChange => onChange());
    },
    useIsOn: () => useSyncExternalStore(subscribe, () => isOn),
  };
}
