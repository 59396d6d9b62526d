import type { Specimens } from '@/components/shared/StatesPage/specimens';

import { AnimatedCheckmark } from './AnimatedCheckmark';

export const specimens: Specimens = { 'once it has grown': { Draw: AnimatedCheckmark } };
