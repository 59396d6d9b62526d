import { Path, Svg } from 'react-native-svg';

import { BLOCK_HEIGHT, TRIANGLE_ASPECT_RATIO } from '@/components/shared/layout';

type AngledEdgeProps = { colour: string; height?: number };

/** A slanted edge between two coloured blocks. The lower block's colour rises to the right. */
export const AngledEdge = ({ colour, height = BLOCK_HEIGHT }: AngledEdgeProps) => (
  <Svg
    aria-hidden
    width="100%"
    height={height}
    viewBox={`0 0 ${TRIANGLE_ASPECT_RATIO} 1`}
    preserveAspectRatio="none"
    // Reaches a little into the lower block, so that no line shows between them.
    style={[{ overflow: 'visible' }]}
  >
    <Path fill={colour} d={`M0 1L${TRIANGLE_ASPECT_RATIO} 0V1.02H0Z`} />
  </Svg>
);
