/*
 * Draws the front of a train from five vector paths, which scale with their container. Later paths
 * cover earlier ones, so the dark body must come first and the window, its lighter stripes, the
 * yellow band and the cream shapes after it. The body is mirrored about x = 80: its sides start at
 * 22 and 138.
 */
import { Path, Svg } from 'react-native-svg';

import { Colours } from '@/components/shared/tokens';

const { CoreCream, CoreNavy, SecondaryYellow } = Colours.Core;
const { TintBlue20, TintBlue40 } = Colours.Shades;

/** A train coming towards the viewer. */
export const TrainDrawing = () => (
  <Svg width="100%" height="100%" viewBox="0 0 160 152">
    <Path
      fill={CoreNavy}
      d="M80 4C118 4 134 38 138 82C141 112 138 138 131 152H29C22 138 19 112 22 82C26 38 42 4 80 4Z"
    />
    <Path fill={TintBlue40} d="M80 20C102 20 115 36 119 64C95 71 65 71 41 64C45 36 58 20 80 20Z" />
    <Path
      fill={TintBlue20}
      d="M68 21.5 47.5 65.6C45 65.2 43 64.7 41 64C44 41 53 26 68 21.5ZM86 20.3 64 68.5C60 68.2 56.5 67.7 53 67L74.5 20.4C78 19.9 82 19.9 86 20.3Z"
    />
    <Path
      fill={SecondaryYellow}
      d="M22 85C58 99 102 99 138 85L138.7 93.5C102 108 58 108 21.3 93.5Z"
    />
    <Path
      fill={CoreCream}
      d="M27 110c9 1 17 4 22 10-8 3-17 2-22-3ZM133 110c-9 1-17 4-22 10 8 3 17 2 22-3Z"
    />
  </Svg>
);
