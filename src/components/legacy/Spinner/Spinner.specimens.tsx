/*
 * Two samples of the spinner: the bare defaults, and a large white one with text on a dark ground.
 */
import { COLOUR_PRIMARY_DARKER } from '@/components/legacy/theme';
import type { Specimens } from '@/components/shared/StatesPage/specimens';

import { Spinner } from './Spinner';

export const specimens: Specimens = {
  plain: { Draw: () => <Spinner /> },
  'with text': {
    ground: COLOUR_PRIMARY_DARKER,
    Draw: () => <Spinner size="large" color="#FFFFFF" text="Finding stations near you" />,
  },
};
