/*
 * Draws the text field with a label, with an icon, in error and with the error message in place of
 * the value. Each sample keeps its text in its own state, so it reacts to typing.
 */
import { useState } from 'react';

import information from '@/assets/icons/information.png';
import type { Specimens } from '@/components/shared/StatesPage/specimens';

import { LegacyCorvantaTextInput } from './LegacyCorvantaTextInput';
import type { LegacyCorvantaTextInputProps } from './LegacyCorvantaTextInput';
import { inputLabelStyles } from './styles';

/**
 * `value` is only the starting text. The state is passed after the spread, so a specimen's props
 * can replace the label but not the wiring.
 */
function Sample({ value: first = 'Ada', ...props }: LegacyCorvantaTextInputProps) {
  const [value, setValue] = useState(first);
  return (
    <LegacyCorvantaTextInput
      label="Name"
      styles={inputLabelStyles.input}
      {...props}
      value={value}
      onChangeText={setValue}
    />
  );
}

const draw = (props: LegacyCorvantaTextInputProps) => ({ Draw: () => <Sample {...props} /> });

export const specimens: Specimens = {
  'with label': draw({}),
  'with icon': draw({ icon: information }),
  'in error': draw({ isError: true }),
  'with its message inside': draw({
    isError: true,
    showErrorMessage: true,
    errorMessage: 'Enter your name',
  }),
};
