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
 * An open screen. It is kept here instead of in the navigation state, so that properties can be
 * functions and no personal data ends up in a URL.
 */
export interface OpenScreen {
  readonly id: string;
  readonly name: ScreenName;
  readonly passProps: AnyProps;
  /** Options that apply to all screens of its modal. */
  readonly modalOptions: ScreenOptions | undefined;
  /** Options from whoever opened it, and everything merged since. */
  given: ScreenOptions | undefined;
  /** The result of all layers: the defaults, the modal's options, the screen's own, and `given`. */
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

/**
 * Each maker runs once, when its screen first opens: with a new component React would remount the
 * screen.
 */
export const register = <Name extends ScreenName>(
  name: Name,
  wrapped: () => ScreenComponent<Name>,
  bare: () => ScreenComponent<Name>,
) => {
  let component: ComponentType<AnyProps> | undefined;
  registrations.set(name, {
    // Properties are checked when a screen is opened. From here on they are passed along untyped.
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

export const listOpen = (names: readonly ScreenName[]): string[] =>
  [...openScreens.values()].filter(({ name }) => names.includes(name)).map(({ id }) => id);

export const forgetAllBut = (ids: string[]) => {
  for (const id of openScreens.keys()) if (!ids.includes(id)) openScreens.delete(id);
};

/** Called after a change of language, since options contain texts. */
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
