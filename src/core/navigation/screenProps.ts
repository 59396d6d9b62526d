import type { ScreenName } from './names';

/**
 * The properties that each screen is opened with. A screen's `props.ts` adds its own line:
 *
 *   declare module '@/core/navigation/screenProps' {
 *     interface ScreenProps { TicketsScreen: { pnr: string } }
 *   }
 */
// oxlint-disable-next-line typescript/no-empty-object-type -- filled by each screen's props.ts
export interface ScreenProps {}

/** What a screen must be given; a screen without a line takes nothing. */
export type PropsOf<Name extends ScreenName> = Name extends keyof ScreenProps
  ? ScreenProps[Name]
  : Record<string, unknown> | undefined;
