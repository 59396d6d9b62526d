/*
 * Chooses the three colours of a radio button from its state. getButtonColors is the way in: it
 * handles errors first and otherwise passes the state on to the function for the variant.
 */
import { Colours } from '@/components/shared/tokens';

const { White, CloudGrey, SteelGrey } = Colours.Greyscale;
const { CoreBlue } = Colours.Core;
const { ErrorRed, ErrorRedLight } = Colours.Messaging;

export type RadioButtonState = {
  checked?: boolean;
  disabled?: boolean;
  error?: boolean;
  variant?: 'dark' | 'light';
};

type ButtonColours = {
  outerBackground: string;
  outerBorderColor: string;
  innerBackground: string;
};

/**
 * Turns three colours into the result, in the order ground, rim, dot.
 */
const disc = (
  outerBackground: string,
  outerBorderColor: string,
  innerBackground: string,
): ButtonColours => ({ outerBackground, outerBorderColor, innerBackground });

/** A white disc with a blue dot, for dark backgrounds. */
function getDarkButtonColors({ checked, disabled }: RadioButtonState): ButtonColours {
  if (checked) return disc(White, White, disabled ? SteelGrey : CoreBlue);
  // Without a check the dot has the same colour as the ground, which hides it. The dot is still
  // drawn.
  return disabled ? disc('transparent', White, 'transparent') : disc(White, White, White);
}

/** A blue disc with a white dot, for light backgrounds. */
function getLightButtonColors({ checked, disabled }: RadioButtonState): ButtonColours {
  if (checked)
    return disabled ? disc(SteelGrey, SteelGrey, White) : disc(CoreBlue, CoreBlue, White);
  return disabled ? disc('transparent', SteelGrey, 'transparent') : disc(White, CloudGrey, White);
}

/**
 * An error hides whether the button is checked or disabled. A missing variant counts as light
 * here, whereas RadioButton fills in 'dark' before it calls this.
 */
export function getButtonColors(state: RadioButtonState): ButtonColours {
  if (state.error) return disc(ErrorRedLight, ErrorRed, ErrorRedLight);
  return state.variant === 'dark' ? getDarkButtonColors(state) : getLightButtonColors(state);
}
