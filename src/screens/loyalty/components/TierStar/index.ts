export { TierStar } from './TierStar';
