/*
 * Registers one specimen: the checkmark, growing shortly after it is drawn.
 */
import type { Specimens } from '@/components/shared/StatesPage/specimens';

import { AnimatedCheckmark } from './AnimatedCheckmark';

export const specimens: Specimens = { growing: { Draw: () => <AnimatedCheckmark /> } };
