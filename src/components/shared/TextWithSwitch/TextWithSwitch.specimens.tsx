/*
 * Gives the example states of the row with a switch, each written as changes to one shared set of
 * props.
 */
import { CorvantaText } from '@/components/shared/CorvantaText';
import type { Specimens } from '@/components/shared/StatesPage/specimens';

import { TextWithSwitch } from './TextWithSwitch';
import type { TextWithSwitchProps } from './TextWithSwitch';

/**
 * Returns a function that renders, as `Draw` needs. `state` is spread last so that it can replace
 * the title. The empty `onSwitch` is enough, since the row keeps its own position and still moves.
 */
const draw = (state: Partial<TextWithSwitchProps>) => () => (
  <TextWithSwitch icon="wheelChair" title="Wheelchair space" onSwitch={() => {}} {...state}>
    <CorvantaText variant="BodyM">We’ll ask for the details on the next page.</CorvantaText>
  </TextWithSwitch>
);

export const specimens: Specimens = {
  off: { Draw: draw({}) },
  on: { Draw: draw({ active: true }) },
  'off, with its content': { Draw: draw({ ignoreActiveParam: true }) },
  disabled: { Draw: draw({ disableSwitch: true }) },
  'long German title': {
    Draw: draw({ title: 'Rollstuhlplatz für Reisende mit eingeschränkter Mobilität' }),
  },
};
