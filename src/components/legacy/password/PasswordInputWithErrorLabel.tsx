/*
 * Combines `Labelled` with the password field and leaves the checking to the parent unless
 * `isBasic` is turned off. `isError` goes to `Labelled` for the message and to the field for its
 * frame. An info box, for instance with the password rules, can follow as the footer.
 */
import { View } from 'react-native';

import { InfoBox } from '@/components/legacy/inputs/InfoBox';
import type { InfoBoxProps } from '@/components/legacy/inputs/InfoBox';
import { Labelled } from '@/components/legacy/inputs/Labelled';
import type { LabelledProps } from '@/components/legacy/inputs/Labelled';
import { inputLabelStyles } from '@/components/legacy/inputs/styles';
import { getSpokenLabel } from '@/components/shared/CorvantaTextInput/spokenField';

import { LegacyCorvantaPasswordInput } from './LegacyCorvantaPasswordInput';
import type { LegacyCorvantaPasswordInputProps } from './LegacyCorvantaPasswordInput';

type PasswordInputWithErrorLabelProps = LabelledProps &
  Omit<LegacyCorvantaPasswordInputProps, keyof LabelledProps | 'onChangeTextHandler'> & {
    /**
     * Stands in for `onChangeTextHandler`, so a form can wire this field like the labelled text
     * field.
     */
    onChangeText: (text: string) => void;
    /**
     * Without it there is no footer, not even the view with its margin.
     */
    infoBoxProps?: InfoBoxProps;
  };

export function PasswordInputWithErrorLabel({
  name,
  label,
  isError = false,
  errorLabel,
  onChangeText,
  infoBoxProps,
  isBasic = true,
  ...field
}: PasswordInputWithErrorLabelProps) {
  // `label` isn't passed to the field, which would draw it a second time inside its strip. The
  // field's remaining props are spread last, so they can replace the test id, spoken label and
  // styles.
  return (
    <Labelled
      name={name}
      label={label}
      isError={isError}
      errorLabel={errorLabel}
      footer={
        infoBoxProps && (
          <View style={inputLabelStyles.infoBox}>
            <InfoBox {...infoBoxProps} />
          </View>
        )
      }
    >
      <LegacyCorvantaPasswordInput
        name={name}
        testID={`password-input-${name}`}
        accessibilityLabel={getSpokenLabel({ label, isError, errorLabel })}
        onChangeTextHandler={onChangeText}
        isError={isError}
        isBasic={isBasic}
        styles={inputLabelStyles.input}
        {...field}
      />
    </Labelled>
  );
}
