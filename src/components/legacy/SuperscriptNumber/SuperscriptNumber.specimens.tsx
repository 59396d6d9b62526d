/*
 * Shows a single raised digit, 4, as a sample of a note's mark.
 */
import type { Specimens } from '@/components/shared/StatesPage/specimens';

import { SuperscriptNumber } from './SuperscriptNumber';

export const specimens: Specimens = { 'a note': { Draw: () => <SuperscriptNumber value={4} /> } };
