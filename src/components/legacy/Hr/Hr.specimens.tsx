/*
 * Shows the separator as a plain line and with a word in the middle.
 */
import { BORDER_COLOUR_TABLE, COLOUR_PRIMARY_DARKER } from '@/components/legacy/theme';
import type { Specimens } from '@/components/shared/StatesPage/specimens';

import { Hr } from './Hr';

export const specimens: Specimens = {
  plain: {
    // Overrides the default white line of height 0.7, as `lineStyle` is applied last.
    Draw: () => <Hr styles={{ lineStyle: { backgroundColor: BORDER_COLOUR_TABLE, height: 1 } }} />,
  },
  'with a word': { ground: COLOUR_PRIMARY_DARKER, Draw: () => <Hr text="or" testId="signIn" /> },
};
