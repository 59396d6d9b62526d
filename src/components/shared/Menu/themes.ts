/*
 * Holds the colours of a menu in a light and a dark look. The menu takes its background from the
 * entry with the chosen name and hands the whole entry to its rows.
 */
import { Colours, opacity } from '@/components/shared/tokens';

const { Core, Greyscale } = Colours;

type Theme = {
  background: string;
  backgroundPressed: string;
  content: string;
  contentPressed: string;
  /** The line between rows, and the frame of the focused row. */
  border: string;
  subTitleColor: string;
};

/**
 * Checked against the shape above without losing the exact keys, so a missing colour fails to
 * compile and the theme name stays limited to light and dark.
 */
export const themes = {
  light: {
    background: Greyscale.White,
    backgroundPressed: Greyscale.MistGrey,
    content: Core.CoreNavy,
    contentPressed: Core.CoreBlue,
    border: Greyscale.MistGrey,
    subTitleColor: Greyscale.SteelGrey,
  },
  dark: {
    background: Core.CoreNavy,
    backgroundPressed: opacity(Greyscale.White, 20),
    content: Greyscale.White,
    contentPressed: Greyscale.SilverGrey,
    border: Greyscale.MistGrey,
    subTitleColor: Greyscale.CloudGrey,
  },
} satisfies Record<string, Theme>;

export type ThemeName = keyof typeof themes;
