/*
 * Gives the bar and label colours of the dark and light tab bar. The record type makes a variant
 * without colours a compile error.
 */
import { Colours } from '@/components/shared/tokens';

const { Core, Greyscale } = Colours;

/** The colours of the bar and its labels. */
export type TabBarLook = { background: string; current: string; other: string };

export type TabViewVariant = 'dark' | 'light';

export const looks: Record<TabViewVariant, TabBarLook> = {
  dark: { background: Core.CoreNavy, current: Greyscale.White, other: Greyscale.CloudGrey },
  light: { background: Greyscale.White, current: Greyscale.Charcoal, other: Greyscale.SteelGrey },
};
