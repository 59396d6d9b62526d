import type { ScreenName } from './names';

export interface ScreenShown {
  componentId: string;
  componentName: ScreenName;
  passProps: Record<string, unknown>;
}

interface NavigationEvents {
  /** At first display, and each time a covering screen, tab or modal goes. */
  didAppear: ScreenShown;
  didDisappear: ScreenShown;
  navigationButtonPressed: { componentId: string; buttonId: string };
  /** The app's window was made again after a first root had stood, and is empty now. */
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

/** Gives the function that ends the listening. */
export const listenTo = <Name extends EventName>(name: Name, listener: Listener<Name>) => {
  const own: Set<Listener<Name>> = listeners[name];
  own.add(listener);
  return () => {
    own.delete(listener);
  };
};

export const emit = <Name extends EventName>(name: Name, event: NavigationEvents[Name]) => {
  const own: Set<Listener<Name>> = listeners[name];
  for (const listener of own) listener(event);
};
