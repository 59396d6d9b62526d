import type { ComponentType } from 'react';

import type { ScreenName } from './names';
import type { ScreenOptions } from './screenOptions';

/**
 * The properties that each screen is opened with. A screen's `props.ts` adds its own line:
 *
 *   declare module '@/core/navigation/screenProps' {
 *     interface ScreenProps { TicketsScreen: { pnr: string } }
 *   }
 */
// oxlint-disable-next-line typescript/no-empty-object-type -- filled by each screen's props.ts
export interface ScreenProps {}

/** The properties a screen must be opened with. Screens without an entry aren't checked. */
export type PropsOf<Name extends ScreenName> = Name extends keyof ScreenProps
  ? ScreenProps[Name]
  : Record<string, unknown> | undefined;

type Given<Props> =
  Record<never, never> extends Props ? { passProps?: Props } : { passProps: Props };

/** A screen to open: its name and the properties it takes. */
export type Screen<Name extends ScreenName = ScreenName> = Name extends ScreenName
  ? { name: Name; id?: string; options?: ScreenOptions } & Given<PropsOf<Name>>
  : never;

interface AnyScreen {
  name: ScreenName;
  id?: string;
  passProps?: object;
  options?: ScreenOptions;
}

/**
 * For names that are only known at run time, such as those in a link. Their properties can't be
 * checked.
 */
export const toUncheckedScreen = (screen: AnyScreen) => screen as Screen;

/** Every screen also receives its own id. */
export type ScreenComponentProps<Name extends ScreenName> = NonNullable<PropsOf<Name>> & {
  componentId: string;
};

/**
 * A screen's component. `options` are read when the screen opens, and again when the language
 * changes.
 */
export type ScreenComponent<Name extends ScreenName> = ComponentType<ScreenComponentProps<Name>> & {
  options?: (passProps: NonNullable<PropsOf<Name>>) => ScreenOptions;
};

/** Functions, so that a screen's code runs only when it first opens. */
export type AllScreenMakers = { [Name in ScreenName]: () => ScreenComponent<Name> };

/** The screens of an area. */
export type ScreenMakers = Partial<AllScreenMakers>;
