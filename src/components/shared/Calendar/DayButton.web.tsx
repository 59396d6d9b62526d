/*
 * Draws one calendar day in a browser as a plain button around a coloured band. The styles that
 * all days share are worked out once, when the module loads, and only colours and corners are
 * computed for each day.
 */
import type { CSSProperties } from 'react';

import { getFontScale } from '@/platform/text';

import { moveByArrows } from './arrowKeys';
import { CALENDAR_THEME, DAY_BUTTON, LARGEST_DAY_SCALE } from './constants';
import type { DayButtonProps } from './types';

const { height, gap, capRadius } = DAY_BUTTON;

/**
 * A calendar opens with a hundred days. As plain elements they are drawn several times as fast as
 * with `Pressable`.
 */
export const DayButton = ({
  testID,
  label,
  number,
  marking: { color, selected, startingDay, endingDay },
  textColour,
  isDisabled,
  isTabStop,
  onPress,
}: DayButtonProps) => (
  <button
    type="button"
    data-testid={testID}
    data-ring="inside"
    aria-label={label}
    aria-pressed={Boolean(selected)}
    disabled={isDisabled}
    {...moveByArrows(isTabStop)}
    onClick={onPress}
    style={isDisabled ? cell : openCell}
  >
    <div
      style={{
        color: textColour,
        backgroundColor: color,
        borderRadius: getCorners(startingDay, endingDay),
      }}
    >
      {number}
    </div>
  </button>
);

/**
 * CSS lists corners clockwise from the top left, so a start alone gives "18px 0px 0px 18px". Days
 * in the middle get no radius.
 */
const getCorners = (isStart = false, isEnd = false) => {
  const [left, right] = [isStart ? capRadius : 0, isEnd ? capRadius : 0];
  return left || right ? `${left}px ${right}px ${right}px ${left}px` : undefined;
};

/**
 * At a font scale of 2 the limit of 1.5 applies, which gives 14 * 1.5 = 21 pixels.
 */
const fontSize = CALENDAR_THEME.textDayFontSize * Math.min(getFontScale(), LARGEST_DAY_SCALE);

/**
 * The line is as high as the band, 44 pixels less the gap above and below, which centres the
 * number vertically.
 */
const cell: CSSProperties = {
  flex: 1,
  height,
  padding: `${gap}px 0`,
  border: 0,
  background: 'none',
  font: `${fontSize}px/${height - 2 * gap}px ${CALENDAR_THEME.textDayFontFamily}`,
};
const openCell: CSSProperties = { ...cell, cursor: 'pointer', touchAction: 'manipulation' };
