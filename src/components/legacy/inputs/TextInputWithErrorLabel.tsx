/*
 * Puts a text field into a frame and hands label and error to `Labelled`. The field isn't told
 * about the error: the frame's border shows it, and the spoken label carries its text.
 */
import { View } from 'react-native';

import { getSpokenLabel } from '@/components/shared/CorvantaTextInput/spokenField';

import { Labelled } from './Labelled';
import type { LabelledProps } from './Labelled';
import { LegacyCorvantaTextInput } from './LegacyCorvantaTextInput';
import type { LegacyCorvantaTextInputProps } from './LegacyCorvantaTextInput';
import { inputLabelStyles } from './styles';

/**
 * For props that both types have, `LabelledProps` counts, so `name` is required here.
 */
type TextInputWithErrorLabelProps = LabelledProps &
  Omit<LegacyCorvantaTextInputProps, keyof LabelledProps>;

export function TextInputWithErrorLabel({
  name,
  label,
  isError,
  errorLabel,
  ...field
}: TextInputWithErrorLabelProps) {
  // The error style follows the container's in the array, so its colour wins. Both borders are 1
  // wide, so the content doesn't shift.
  const { containerStyle, errorStyle } = inputLabelStyles.input;
  return (
    <Labelled name={name} label={label} isError={isError} errorLabel={errorLabel}>
      <View style={[containerStyle, isError && errorStyle]}>
        <LegacyCorvantaTextInput
          name={name}
          testID={`text-input-${name}`}
          accessibilityLabel={getSpokenLabel({ label, isError, errorLabel })}
          {...field}
        />
      </View>
    </Labelled>
  );
}
