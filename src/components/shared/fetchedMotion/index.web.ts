import { fetchMotion } from './useMotion';

const BEHIND_FIRST_SCREEN_MS = 1000;

/** Once the first screen stands, so that a sheet also opens where the network has gone meanwhile. */
export const fetchMotionSoon = () => {
  setTimeout(() => void fetchMotion(), BEHIND_FIRST_SCREEN_MS);
};
