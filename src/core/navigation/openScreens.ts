import type { ComponentType } from 'react';

import type { ScreenName } from './names';
import { layerOptions } from './screenOptions';
import type { ScreenOptions } from './screenOptions';
import type { Screen, ScreenComponent } from './screenProps';

type AnyProps = Record<string, unknown>;

interface Registration {
  getComponent: () => ComponentType<AnyProps>;
  getOptions: (passProps: AnyProps) => ScreenOptions | undefined;
}

/**
 * A screen that is open. It stands here and not in the navigation state, so that functions survive
 * as properties and nothing of a traveller reaches an address.
 */
export interface OpenScreen {
  readonly id: string;
  readonly name: ScreenName;
  readonly passProps: AnyProps;
  /** What the modal that it is in gives to all its screens. */
  readonly modalOptions: ScreenOptions | undefined;
  own: ScreenOptions;
  /** Its own options over the defaults. */
  options: ScreenOptions;
}

const registrations = new Map<ScreenName, Registration>();
const openScreens = new Map<string, OpenScreen>();
const watchers = new Set<() => void>();
let defaults: ScreenOptions = {};
let opened = 0;

const tellWatchers = () => watchers.forEach(watcher => watcher());

export const watchOptions = (watcher: () => void) => {
  watchers.add(watcher);
  return () => {
    watchers.delete(watcher);
  };
};

/** Makers run once, at the first opening: React keeps a screen only while its component is the same. */
export const register = <Name extends ScreenName>(
  name: Name,
  wrapped: () => ScreenComponent<Name>,
  bare: () => ScreenComponent<Name>,
) => {
  let component: ComponentType<AnyProps> | undefined;
  registrations.set(name, {
    // Opening checks the properties by the screen's name; after that they are carried unread.
    getComponent: () => (component ??= wrapped() as ComponentType<AnyProps>),
    getOptions: passProps => {
      const { options } = bare() as {
        options?: ScreenOptions | ((props: AnyProps) => ScreenOptions);
      };
      return typeof options === 'function' ? options(passProps) : options;
    },
  });
};

const getRegistration = (name: ScreenName): Registration => {
  const registration = registrations.get(name);
  if (!registration) throw new Error(`No screen is registered under the name ${name}`);
  return registration;
};

export const getComponent = (name: ScreenName) => getRegistration(name).getComponent();

export const open = (screen: Screen, modalOptions?: ScreenOptions): OpenScreen => {
  const passProps: AnyProps = { ...screen.passProps };
  const own = layerOptions(
    modalOptions,
    getRegistration(screen.name).getOptions(passProps),
    screen.options,
  );
  opened += 1;
  const openScreen: OpenScreen = {
    id: screen.id ?? `${screen.name}-${opened}`,
    name: screen.name,
    passProps,
    modalOptions,
    own,
    options: layerOptions(defaults, own),
  };
  openScreens.set(openScreen.id, openScreen);
  return openScreen;
};

export const getOpenScreen = (id: string) => openScreens.get(id);

export const forgetAllBut = (ids: string[]) => {
  for (const id of openScreens.keys()) if (!ids.includes(id)) openScreens.delete(id);
};

export const setDefaults = (options: ScreenOptions) => {
  defaults = options;
  for (const screen of openScreens.values()) screen.options = layerOptions(defaults, screen.own);
  tellWatchers();
};

export const mergeOwnOptions = (id: string, options: ScreenOptions) => {
  const screen = openScreens.get(id);
  if (!screen) return;
  screen.own = layerOptions(screen.own, options);
  screen.options = layerOptions(defaults, screen.own);
  tellWatchers();
};
