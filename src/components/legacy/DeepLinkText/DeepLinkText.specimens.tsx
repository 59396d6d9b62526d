/*
 * Registers one gallery state for the underlined link, on a dark ground because its text and
 * underline are white by default.
 */
import { COLOUR_PRIMARY_DARKER } from '@/components/legacy/theme';
import type { Specimens } from '@/components/shared/StatesPage/specimens';

import { DeepLinkText } from './DeepLinkText';

export const specimens: Specimens = {
  'on a dark ground': {
    ground: COLOUR_PRIMARY_DARKER,
    Draw: () => (
      <DeepLinkText accessibilityLabel="Your bookings" onPress={() => {}}>
        See your bookings
      </DeepLinkText>
    ),
  },
};
