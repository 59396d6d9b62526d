/*
 * Draws the button in its resting, disabled and faded states from one shared set of props. State
 * is spread last, so a specimen can override any of them.
 */
import type { Specimens } from '@/components/shared/StatesPage/specimens';
import { Colours } from '@/components/shared/tokens';

import { IconButton } from './IconButton';
import type { IconButtonProps } from './IconButton';

const draw = (state: Partial<IconButtonProps>) => () => (
  <IconButton
    icon="plus"
    iconSize={32}
    color={Colours.Core.CoreBlue}
    accessibilityLabel="One adult more"
    {...state}
  />
);

export const specimens: Specimens = {
  rest: { Draw: draw({}) },
  disabled: { Draw: draw({ disabled: true }) },
  inactive: { Draw: draw({ inActive: true }) },
};
