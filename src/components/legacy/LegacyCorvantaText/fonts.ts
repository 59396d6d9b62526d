import { FontFiles } from '@/assets/fonts/families';
import {
  FONT_CORVANTA_TRACK,
  FONT_PRIMARY_BOLD,
  FONT_PRIMARY_LIGHT,
  FONT_SECONDARY_BOLD,
  FONT_SECONDARY_REGULAR,
} from '@/components/legacy/theme';

/** Font families of texts, by font type. Input fields have a shorter list of their own. */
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
 * The bold version of each font family. `fontWeight` can't be used instead: each weight is a
 * separate font file, so phones would ignore it and browsers would fake it.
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
