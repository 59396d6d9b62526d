import { Colours } from '@/components/shared/tokens';

export type FieldState = { isFocused: boolean; isError: boolean; isDisabled: boolean };

/** Focus overrides the error colour, since the traveller is correcting the field. */
export function inputBorderColour({ isFocused, isError }: FieldState): string {
  if (isFocused) return Colours.Core.CoreBlue;
  return isError ? Colours.Messaging.ErrorRed : Colours.Greyscale.CloudGrey;
}

export function inputBackgroundColour({ isError, isDisabled }: FieldState): string {
  if (isError) return Colours.Messaging.ErrorRedLight;
  return isDisabled ? Colours.Greyscale.SilverGrey : Colours.Greyscale.White;
}
