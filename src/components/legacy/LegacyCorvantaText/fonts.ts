import { FontFiles } from '@/assets/fonts/families';
import {
  FONT_CORVANTA_TRACK,
  FONT_PRIMARY_BOLD,
  FONT_PRIMARY_LIGHT,
  FONT_SECONDARY_BOLD,
  FONT_SECONDARY_REGULAR,
} from '@/components/legacy/theme';

/** The families that a text chooses by its font type. Input fields have a shorter map of their own. */
export const families = {
  regular: FontFiles.ABCSocialRegular,
  light: FONT_PRIMARY_LIGHT,
  bold: FONT_PRIMARY_BOLD,
  medium: FontFiles.ABCSocialRegular,
  secondary: FONT_SECONDARY_REGULAR,
  secondaryBold: FONT_SECONDARY_BOLD,
  corvantaTrack: FONT_CORVANTA_TRACK,
} as const;

export type FontType = keyof typeof families;

/**
 * The stronger cut of each face, for passages that stand out. Asking for a weight would not do: a face
 * comes in single cuts, which a phone shows as they are and a browser smears.
 */
export const strongerFamilies: Record<FontType, string> = {
  regular: FontFiles.ABCSocialBold,
  light: FONT_PRIMARY_BOLD,
  bold: FONT_PRIMARY_BOLD,
  medium: FontFiles.ABCSocialBold,
  secondary: FONT_SECONDARY_BOLD,
  secondaryBold: FONT_SECONDARY_BOLD,
  corvantaTrack: FONT_CORVANTA_TRACK,
};
