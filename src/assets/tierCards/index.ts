export { TierCardArt } from './TierCardArt';
