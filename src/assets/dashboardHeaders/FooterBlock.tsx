import { Path, Svg } from 'react-native-svg';

const WIDTH = 231;
const HEIGHT = 156;

/**
 * The background of the club's next step, stretched across the screen as the page scrolls. Its left
 * edge slants outwards, so that it also covers the status bar's height.
 */
export const FooterBlock = ({ colour }: { colour: string }) => (
  <Svg aria-hidden width={WIDTH} height={HEIGHT} viewBox={`0 0 ${WIDTH} ${HEIGHT}`}>
    <Path d={`M40 0H${WIDTH}V${HEIGHT}H0Z`} fill={colour} />
  </Svg>
);
