import { useMotion } from '@/components/shared/fetchedMotion/useMotion';

import { StillSheet } from './StillSheet';
import type { CorvantaActionSheetProps } from './types';

/** What the traveller has asked for opens in any case, at worst without a movement. */
export function OpenedSheet(props: CorvantaActionSheetProps) {
  const motion = useMotion(props.isVisible ?? false);
  if (!motion) return null;
  return motion === 'missing' ? <StillSheet {...props} /> : <motion.OpenedSheet {...props} />;
}
