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
  /** What its opener gave it, and all that was merged since. */
  given: ScreenOptions | undefined;
  /** All layers: the defaults, its modal's, its own, and what it was given. */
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
      const { options } = bare() as { options?: (passProps: AnyProps) => ScreenOptions };
      return options?.(passProps);
    },
  });
};

const getRegistration = (name: ScreenName): Registration => {
  const registration = registrations.get(name);
  if (!registration) throw new Error(`No screen is registered under the name ${name}`);
  return registration;
};

export const getComponent = (name: ScreenName) => getRegistration(name).getComponent();

const readOptions = ({ name, passProps, modalOptions, given }: Omit<OpenScreen, 'options'>) =>
  layerOptions(defaults, modalOptions, getRegistration(name).getOptions(passProps), given);

export const open = (screen: Screen, modalOptions?: ScreenOptions): OpenScreen => {
  opened += 1;
  const layers = {
    id: screen.id ?? `${screen.name}-${opened}`,
    name: screen.name,
    passProps: { ...screen.passProps },
    modalOptions,
    given: screen.options,
  };
  const openScreen: OpenScreen = { ...layers, options: readOptions(layers) };
  openScreens.set(openScreen.id, openScreen);
  return openScreen;
};

export const getOpenScreen = (id: string) => openScreens.get(id);

export const forgetAllBut = (ids: string[]) => {
  for (const id of openScreens.keys()) if (!ids.includes(id)) openScreens.delete(id);
};

/** For options that hold texts, after a change of language. */
export const readAllOptionsAgain = () => {
  for (const screen of openScreens.values()) screen.options = readOptions(screen);
  tellWatchers();
};

export const setDefaults = (options: ScreenOptions) => {
  defaults = options;
  readAllOptionsAgain();
};

export const mergeOwnOptions = (id: string, options: ScreenOptions) => {
  const screen = openScreens.get(id);
  if (!screen) return;
  screen.given = layerOptions(screen.given, options);
  screen.options = layerOptions(screen.options, options);
  tellWatchers();
};
