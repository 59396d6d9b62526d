export { Pair } from './Pair';
export { useIsTextLarge } from './useIsTextLarge';
