export { makeTierBadge, type TierBadgeProps } from './TierBadge';
