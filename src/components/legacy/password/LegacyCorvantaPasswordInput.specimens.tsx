/*
 * Draws the password field on its own, where it checks what is typed, and in its labelled form,
 * where the parent holds the text and decides about the error.
 */
import { useState } from 'react';
import type { ComponentProps } from 'react';

import { defaultInputStyles } from '@/components/legacy/inputs/styles';
import type { Specimens } from '@/components/shared/StatesPage/specimens';

import { LegacyCorvantaPasswordInput } from './LegacyCorvantaPasswordInput';
import type { LegacyCorvantaPasswordInputProps } from './LegacyCorvantaPasswordInput';
import { PasswordInputWithErrorLabel } from './PasswordInputWithErrorLabel';

/**
 * `isBasic` is left out, so the field keeps the typed text in its own state. That is why it can be
 * typed in although the handler does nothing.
 */
function Checked({ value = '', ...props }: Partial<LegacyCorvantaPasswordInputProps>) {
  return (
    <LegacyCorvantaPasswordInput
      accessibilityLabel="Password"
      styles={defaultInputStyles}
      value={value}
      onChangeTextHandler={() => {}}
      {...props}
    />
  );
}

/**
 * The labelled form is basic by default and shows the `value` it is given, so the text has to be
 * kept here.
 */
function Labelled(props: Partial<ComponentProps<typeof PasswordInputWithErrorLabel>>) {
  const [value, setValue] = useState('secret');
  return (
    <PasswordInputWithErrorLabel
      name="password"
      label="New password"
      {...props}
      value={value}
      onChangeText={setValue}
    />
  );
}

export const specimens: Specimens = {
  'checks what is typed': { Draw: () => <Checked /> },
  'with label inside': { Draw: () => <Checked label="Password" value="secret" /> },
  'label above': { Draw: () => <Labelled /> },
  'in error, with the rules': {
    // Error and rules are fixed and stay whatever is typed, as a basic field doesn't check its
    // text.
    Draw: () => (
      <Labelled
        isError
        errorLabel="Your password needs a digit"
        infoBoxProps={{ message: 'Use at least 10 characters, with a digit and a capital letter.' }}
      />
    ),
  },
};
