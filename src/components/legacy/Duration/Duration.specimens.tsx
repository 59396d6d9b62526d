/*
 * Shows 135 minutes, which are split into 2 hours and 15 minutes.
 */
import type { Specimens } from '@/components/shared/StatesPage/specimens';

import { Duration } from './Duration';

export const specimens: Specimens = {
  'more than two hours': { Draw: () => <Duration duration={135} testId="duration" /> },
};
