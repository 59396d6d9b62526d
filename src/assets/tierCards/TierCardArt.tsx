import { StyleSheet } from 'react-native';
import { Path, Svg } from 'react-native-svg';

import { CARD_HEIGHT, CARD_WIDTH, tierCards } from './shapes';

/** Fills the background of the digital card. The text is at the lower right. */
export const TierCardArt = ({ tier }: { tier: keyof typeof tierCards }) => (
  <Svg
    aria-hidden
    width="100%"
    height="100%"
    viewBox={`0 0 ${CARD_WIDTH} ${CARD_HEIGHT}`}
    preserveAspectRatio="xMinYMid slice"
    style={[StyleSheet.absoluteFill]}
  >
    {tierCards[tier].map(({ path, colour }) => (
      <Path key={path} d={path} fill={colour} />
    ))}
  </Svg>
);
