import { Path, Svg } from 'react-native-svg';

import { LOGO_WIDTH, STAR_GRID, WORDMARK } from '@/assets/brand/logo';
import { SparkBlades } from '@/components/shared/Spark';
import { Colours } from '@/components/shared/tokens';

export type BrandLogoProps = {
  height?: number;
  colour?: string;
  starColour?: string;
};

/**
 * The star and the name. The width follows from the height. Its default colours are for a navy
 * background.
 */
export function BrandLogo({
  height = 32,
  colour = Colours.Greyscale.White,
  starColour = Colours.Core.SecondaryYellow,
}: BrandLogoProps) {
  return (
    <Svg
      role="img"
      aria-label="Corvanta"
      width={(height * LOGO_WIDTH) / STAR_GRID}
      height={height}
      viewBox={`0 0 ${LOGO_WIDTH} ${STAR_GRID}`}
    >
      <SparkBlades colour={starColour} />
      <Path d={WORDMARK} fill={colour} />
    </Svg>
  );
}
