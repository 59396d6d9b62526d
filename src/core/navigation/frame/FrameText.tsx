import type { TextProps } from 'react-native';

import { evenLines } from '@/config/textLines';
import { Text } from '@/platform/text';

import type { FrameText as Look } from '../screenOptions';
import { LARGEST_BAR_SCALE } from './barStyles';

const LINE_HEIGHT = 1.2;

/** Text in the top bar or the tab bar, styled by the screen's options. */
export const FrameText = ({ text, colour, font, size = 16, style, ...props }: Look & TextProps) => (
  <Text
    {...evenLines}
    {...props}
    maxFontSizeMultiplier={LARGEST_BAR_SCALE}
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
