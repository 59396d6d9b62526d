/*
 * Draws the faux field empty, with an icon or label on its left, in error and with a warning. One
 * helper supplies the required props and the chevron, and each specimen adds what sets it apart.
 */
import chevron from '@/assets/icons/chevron.png';
import information from '@/assets/icons/information.png';
import type { Specimens } from '@/components/shared/StatesPage/specimens';

import { FauxInput } from './FauxInput';
import type { FauxInputProps } from './FauxInput';

/**
 * The specimen's props come last, so they win over the defaults, the chevron included.
 */
const draw = (props: Partial<FauxInputProps>) => ({
  Draw: () => (
    <FauxInput accessibilityLabel="Country" onPress={() => {}} iconRight={chevron} {...props} />
  ),
});

export const specimens: Specimens = {
  empty: draw({ placeholder: 'Choose a country' }),
  'with icon': draw({ value: 'Belgium', iconLeft: information }),
  'with label': draw({ value: 'Belgium', label: 'From' }),
  'in error': draw({ feedbackErrorState: true, feedbackMessage: 'Choose a country first' }),
  'with a warning': draw({ value: 'Belgium', feedbackErrState: true }),
};
