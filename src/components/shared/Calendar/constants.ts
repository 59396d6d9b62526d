import { FontFiles } from '@/assets/fonts/families';
import { Colours, spaceTokens } from '@/components/shared/tokens';

const { Charcoal, SmokeGrey } = Colours.Greyscale;

/** The number of months after the current one. */
export const CALENDAR_HORIZON = 11;

/** The background of the days within a period. */
export const CALENDAR_DAY_BG = '#E7F8FF';

/** A date in the format "YYYY-MM-DD", which can be sorted as text. */
export const CALENDAR_DATE_FORMAT = 'YYYY-MM-DD';

export const CALENDAR_HEADER_DATE_FORMAT = 'MMMM YYYY';

export const CALENDAR_THEME = {
  textDisabledColor: SmokeGrey,
  textDayFontFamily: FontFiles.ABCSocialRegular,
  textDayFontSize: 14,
  'stylesheet.day.period': {
    text: { color: Charcoal, margin: 8, lineHeight: 16 },
    disabledText: { color: SmokeGrey },
  },
};

/**
 * Large enough to touch. The coloured band is smaller, which leaves a gap between weeks, and has
 * round ends.
 */
export const DAY_BUTTON = { height: 44, gap: spaceTokens.xxs, capRadius: 18 };

/** Two digits fill a day on the smallest phone. */
export const LARGEST_DAY_SCALE = 1.5;
