/*
 * Draws a named pictogram as layered SVG paths: the surface, the yellow accent and then the lines
 * on top. The paths come from PICTOGRAMS_LIST, while the ending of the name decides the other
 * colours. The viewBox stays at the grid's size, so everything scales with size, including line
 * widths: at size 32 a line of 2.5 is 1.25 wide.
 */
import { View } from 'react-native';
import { Path, Svg } from 'react-native-svg';

import { Colours } from '@/components/shared/tokens';

import { PICTOGRAM_GRID, PICTOGRAM_LINE } from './drawing';
import { PICTOGRAMS_LIST } from './pictograms';
import type { PictogramName } from './pictograms';

export type PictogramProps = { icon: PictogramName; size?: number; testId?: string };

const dark = { surface: Colours.Shades.TintBlue20, line: Colours.Core.CoreNavy };
const light = { surface: Colours.Core.CoreNavy, line: Colours.Greyscale.White };

/** How far the navy outline of a light pictogram extends beyond its white lines. */
const EDGE = 1.75;

/**
 * For a light pictogram the line path is drawn twice. The first stroke is 2.5 + 2 * 1.75 = 6 wide
 * and lies beneath the others, so 1.75 of navy shows on either side of the white line.
 */
export function Pictogram({ icon, size = PICTOGRAM_GRID, testId }: PictogramProps) {
  // A name that isn't in the list at run time draws nothing. Checking own properties also rejects
  // inherited names such as 'toString', which a plain lookup would find.
  if (!Object.hasOwn(PICTOGRAMS_LIST, icon)) return null;
  const { surface, accent, line } = PICTOGRAMS_LIST[icon];
  const isLight = icon.endsWith('Light');
  const look = isLight ? light : dark;

  return (
    <View style={{ width: size, height: size }}>
      <Svg
        width="100%"
        height="100%"
        viewBox={`0 0 ${PICTOGRAM_GRID} ${PICTOGRAM_GRID}`}
        fill="none"
        strokeLinecap="round"
        strokeLinejoin="round"
        testID={testId ? `${testId}-pictogram-${icon}` : `pictogram-${icon}`}
      >
        {isLight && (
          // White lines are made for blue and navy backgrounds. This outline keeps them visible on
          // white too.
          <Path d={line} stroke={look.surface} strokeWidth={PICTOGRAM_LINE + 2 * EDGE} />
        )}
        <Path d={surface} fill={look.surface} />
        <Path d={accent} fill={Colours.Core.SecondaryYellow} />
        <Path d={line} stroke={look.line} strokeWidth={PICTOGRAM_LINE} />
      </Svg>
    </View>
  );
}
