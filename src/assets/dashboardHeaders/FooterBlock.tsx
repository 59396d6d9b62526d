import { Path, Svg } from 'react-native-svg';

const WIDTH = 231;
const HEIGHT = 156;

/**
 * The block with the club's next step, to be stretched across the screen while the page scrolls.
 * Its left edge leans outwards at the bottom, so that it has covered the status bar's height when
 * it stands behind it.
 */
export const FooterBlock = ({ colour }: { colour: string }) => (
  <Svg aria-hidden width={WIDTH} height={HEIGHT} viewBox={`0 0 ${WIDTH} ${HEIGHT}`}>
    <Path d={`M40 0H${WIDTH}V${HEIGHT}H0Z`} fill={colour} />
  </Svg>
);
