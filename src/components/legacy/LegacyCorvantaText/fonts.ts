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
