/*
 * Turns a drawing from `ICONS_LIST` into an SVG of one colour. The body is drawn first, through a
 * mask that removes its details, and the lines follow on top without the mask. The removed parts
 * are therefore really transparent, and a line can stand inside a hole, as the small signs in the
 * corner do.
 */
import { useId } from 'react';
import type { ComponentProps } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Mask, Path, Rect, Svg } from 'react-native-svg';

import { Colours } from '@/components/shared/tokens';

import { GRID, LINE } from './drawing';
import type { IconDrawing } from './drawing';
import { ICONS_LIST } from './icons';
import type { IconName } from './icons';

/**
 * `testId` becomes the start of the final id. A `testID` for the `Svg` itself is overwritten.
 */
export type IconProps = Omit<ComponentProps<typeof Svg>, 'style'> & {
  icon: IconName;
  style?: StyleProp<ViewStyle>;
  testId?: string;
};

const DEFAULT_SIZE = 16;

/** Keeps its size next to a long text. */
const unshrinkable = { flexShrink: 0 };

/**
 * The round ends also make dots visible: `dot` is a line of length 0.01, and its ends turn it into
 * a circle.
 */
const roundLine = { strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

export function Icon({ icon, testId, color, width, height, style, ...svg }: IconProps) {
  // Gives every icon its own mask, so that two on one screen don't share an id. It is called
  // before the early return, because hooks must run on every render.
  const maskId = useId();
  // The name may come from stored or received data, so it may not exist.
  const drawing: IconDrawing | undefined = Object.hasOwn(ICONS_LIST, icon)
    ? ICONS_LIST[icon]
    : undefined;
  if (!drawing) return null;

  // `weight` applies to `line` alone; the body's edge keeps the standard width.
  const { line, body, cut, hole, weight = LINE, cutWeight = LINE } = drawing;
  const colour = color ?? Colours.Greyscale.Charcoal;
  const isCutOut = Boolean(cut ?? hole);

  // White areas of the mask keep the body and black ones remove it, including its edge line. The
  // mask is measured on the whole grid, not on the bounds of the body, which the edge line
  // exceeds.
  return (
    <Svg
      fill="none"
      {...svg}
      width={width ?? height ?? DEFAULT_SIZE}
      height={height ?? width ?? DEFAULT_SIZE}
      viewBox={`0 0 ${GRID} ${GRID}`}
      style={[unshrinkable, style]}
      testID={testId ? `${testId}-icon-${icon}` : `icon-${icon}`}
    >
      {isCutOut && (
        <Mask id={maskId} maskUnits="userSpaceOnUse" x={0} y={0} width={GRID} height={GRID}>
          <Rect width={GRID} height={GRID} fill="white" />
          {hole && <Path d={hole} fill="black" fillRule="evenodd" />}
          {cut && <Path d={cut} stroke="black" strokeWidth={cutWeight} {...roundLine} />}
        </Mask>
      )}
      {body && (
        <Path
          d={body}
          fill={colour}
          stroke={colour}
          strokeWidth={LINE}
          {...roundLine}
          mask={isCutOut ? `url(#${maskId})` : undefined}
        />
      )}
      {line && <Path d={line} stroke={colour} strokeWidth={weight} {...roundLine} />}
    </Svg>
  );
}
