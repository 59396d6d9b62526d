import { crashReports } from '@/platform/crashReports';

import type { ScreenName } from './names';

export interface ScreenShown {
  componentId: string;
  componentName: ScreenName;
  passProps: Record<string, unknown>;
}

interface NavigationEvents {
  /** Sent when a screen first shows, and each time whatever covered it is gone. */
  didAppear: ScreenShown;
  didDisappear: ScreenShown;
  navigationButtonPressed: { componentId: string; buttonId: string };
  /**
   * The system has recreated the app's window, which is empty now. The first window isn't reported.
   */
  appLaunched: undefined;
}

type EventName = keyof NavigationEvents;
type Listener<Name extends EventName> = (event: NavigationEvents[Name]) => void;

const listeners: { [Name in EventName]: Set<Listener<Name>> } = {
  didAppear: new Set(),
  didDisappear: new Set(),
  navigationButtonPressed: new Set(),
  appLaunched: new Set(),
};

/** Returns a function that stops listening. */
export const listenTo = <Name extends EventName>(name: Name, listener: Listener<Name>) => {
  const own: Set<Listener<Name>> = listeners[name];
  own.add(listener);
  return () => {
    own.delete(listener);
  };
};

/** A listener that fails is reported, and keeps neither the others nor the navigator from going on. */
export const emit = <Name extends EventName>(name: Name, event: NavigationEvents[Name]) => {
  const own: Set<Listener<Name>> = listeners[name];
  for (const listener of own) {
    try {
      listener(event);
    } catch (error) {
      crashReports.captureError(error instanceof Error ? error : new Error(String(error)));
    }
  }
};
