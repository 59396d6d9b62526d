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

/** What a screen must be given; a screen without a line is not checked. */
export type PropsOf<Name extends ScreenName> = Name extends keyof ScreenProps
  ? ScreenProps[Name]
  : Record<string, unknown> | undefined;

type Given<Props> =
  Record<never, never> extends Props ? { passProps?: Props } : { passProps: Props };

/** A screen to open, by its name and with the properties that this screen takes. */
export type Screen<Name extends ScreenName = ScreenName> = Name extends ScreenName
  ? { name: Name; id?: string; options?: ScreenOptions } & Given<PropsOf<Name>>
  : never;

interface AnyScreen {
  name: ScreenName;
  id?: string;
  passProps?: object;
  options?: ScreenOptions;
}

/** For a name that is known at run time only, as in a link: its properties can't be checked. */
export const toUncheckedScreen = (screen: AnyScreen) => screen as Screen;

/** Every screen also gets the id that it was opened under. */
export type ScreenComponentProps<Name extends ScreenName> = NonNullable<PropsOf<Name>> & {
  componentId: string;
};

/**
 * A screen's component. Its `options` are read at every opening, and again when the language changes
 * while it is open.
 */
export type ScreenComponent<Name extends ScreenName> = ComponentType<ScreenComponentProps<Name>> & {
  options?: (passProps: NonNullable<PropsOf<Name>>) => ScreenOptions;
};

/** An area's lines in the registry. They are functions, so a screen's code runs when it first opens. */
export type ScreenMakers = { [Name in ScreenName]?: () => ScreenComponent<Name> };
