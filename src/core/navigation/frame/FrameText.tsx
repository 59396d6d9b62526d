import type { TextProps } from 'react-native';
// oxlint-disable-next-line eslint/no-restricted-imports -- the frame stands below the components
import { Text } from 'react-native';

import { evenLines } from '@/config/textLines';

import type { FrameText as Look } from '../screenOptions';

/** The bars don't grow with the text, so neither may their letters without end. */
const LARGEST_SCALE = 1.2;
const LINE_HEIGHT = 1.2;

/** A text of the top bar or the tab bar, in the type that the options ask for. */
export const FrameText = ({ text, colour, font, size = 16, style, ...props }: Look & TextProps) => (
  <Text
    {...evenLines}
    {...props}
    maxFontSizeMultiplier={LARGEST_SCALE}
    style={[
      {
        color: colour,
        fontFamily: font,
        fontSize: size,
        lineHeight: Math.round(size * LINE_HEIGHT),
      },
      style,
    ]}
  >
    {text}
  </Text>
);
