/*
 * Draws the box with the rule broken, then for a weak and a strong password that keeps it.
 */
import type { Specimens } from '@/components/shared/StatesPage/specimens';

import { StrengthBox } from './StrengthBox';

export const specimens: Specimens = {
  'rule broken': { Draw: () => <StrengthBox grade="weak" isBroken /> },
  weak: { Draw: () => <StrengthBox grade="weak" isBroken={false} /> },
  strong: { Draw: () => <StrengthBox grade="strong" isBroken={false} /> },
};
