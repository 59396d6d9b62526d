/*
 * A text field that masks its text until the eye at its end is pressed. `isShown` is the one piece
 * of state: it sets the masking and is passed to the eye, which reports the opposite value back.
 * The text itself stays with the caller.
 */
import { memo, useState } from 'react';

import { CorvantaTextInput } from '@/components/shared/CorvantaTextInput';
import type { CorvantaTextInputProps } from '@/components/shared/CorvantaTextInput';
import { Icon } from '@/components/shared/Icon';
import { borderRadiusToken } from '@/components/shared/tokens';
import { Touchable } from '@/components/shared/Touchable';
import { i18n } from '@/localisation';

/**
 * There are no props of its own: all but `name` pass through to the text field.
 */
export type CorvantaPasswordInputProps = CorvantaTextInputProps;

/**
 * `field` is spread last, so a caller's `autoCapitalize` or `endIcon` replaces the one set here.
 */
export function CorvantaPasswordInput({ name, ...field }: CorvantaPasswordInputProps) {
  // Starts masked whenever the field is mounted.
  const [isShown, setIsShown] = useState(false);

  return (
    <CorvantaTextInput
      name={name}
      secureTextEntry={!isShown}
      // Android's keyboards begin with a capital letter otherwise, which the dots hide.
      autoCapitalize="none"
      autoCorrect={false}
      endIcon={
        <Eye
          name={name}
          label={i18n.t(isShown ? 'common.hidePassword' : 'common.showPassword')}
          isOpen={isShown}
          onChange={setIsShown}
        />
      }
      {...field}
    />
  );
}

/**
 * These props are strings, a boolean and a state setter, which stays the same between renders. An
 * inline function for `onChange` would defeat the memo.
 */
type EyeProps = {
  name: string;
  label: string;
  isOpen: boolean;
  /**
   * Receives the wanted state, not the present one.
   */
  onChange: (isOpen: boolean) => void;
};

/** Memoised, since it doesn't depend on the typed text. */
const Eye = memo(function Eye({ name, label, isOpen, onChange }: EyeProps) {
  // The test id and the icon tell the present state, the label what a press does: an open eye is
  // "shown" and its label offers to hide the password.
  return (
    <Touchable
      testID={`${name}-password-${isOpen ? 'shown' : 'hidden'}-icon`}
      aria-label={label}
      onPress={() => onChange(!isOpen)}
      style={{ borderRadius: borderRadiusToken }}
    >
      <Icon icon={isOpen ? 'passwordShow' : 'passwordHide'} width={24} height={24} />
    </Touchable>
  );
});
