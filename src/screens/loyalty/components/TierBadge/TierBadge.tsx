import { Circle, G, Svg } from 'react-native-svg';

import { getLoyaltyColours } from '@/components/shared/loyaltyColours';
import { SparkBlades } from '@/components/shared/Spark';
import { opacity } from '@/components/shared/tokens';
import { LoyaltyTierCode } from '@/data/schema/customerIdentity.generated';

export type TierBadgeProps = { height?: number; width?: number };

const GRID = 64;
const middle = GRID / 2;
const TIERS = Object.values(LoyaltyTierCode);

const RING_RADIUS = 23;
const STEP = (2 * Math.PI * RING_RADIUS) / TIERS.length;
/** Shorter than a step, since the round ends extend into the gap. */
const STEP_LINE = 17;

/** Draws only the first steps of the ring. The last gap covers the rest. */
const dashes = (steps: number) => [
  ...Array.from({ length: steps - 1 }, () => [STEP_LINE, STEP - STEP_LINE]).flat(),
  STEP_LINE,
  STEP * (TIERS.length - steps + 1) - STEP_LINE,
];

/** A medal in the tier's colours, which is also visible on the tier's own background. */
export const makeTierBadge = (tier: LoyaltyTierCode) => {
  const steps = TIERS.indexOf(tier) + 1;

  return function TierBadge({ height = GRID, width = height }: TierBadgeProps) {
    const { backgroundColor, color } = getLoyaltyColours(tier);
    const ring = {
      cx: middle,
      cy: middle,
      r: RING_RADIUS,
      fill: 'none',
      strokeWidth: 4,
      strokeLinecap: 'round',
    } as const;
    return (
      <Svg width={width} height={height} viewBox={`0 0 ${GRID} ${GRID}`}>
        <Circle
          cx={middle}
          cy={middle}
          r={31}
          fill={backgroundColor}
          stroke={color}
          strokeWidth={1.5}
        />
        <G transform={`rotate(-84 ${middle} ${middle})`}>
          <Circle {...ring} stroke={opacity(color, 25)} strokeDasharray={dashes(TIERS.length)} />
          <Circle {...ring} stroke={color} strokeDasharray={dashes(steps)} />
        </G>
        <G transform="translate(15.2 15.2) scale(0.7)">
          <SparkBlades colour={color} />
        </G>
      </Svg>
    );
  };
};
