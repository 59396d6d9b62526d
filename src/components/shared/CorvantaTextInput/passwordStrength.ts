import { ZxcvbnFactory } from '@zxcvbn-ts/core';

import { Colours } from '@/components/shared/tokens';

/** The kinds as the translations name them. */
export const PasswordStrengthTypes = {
  strong: 'strong',
  weak: 'weak',
  medium: 'medium',
} as const;

type Strength = {
  kind: keyof typeof PasswordStrengthTypes;
  /** The colours of the meter, from left to right. */
  bars: readonly [string, string, string];
};

const { SilverGrey } = Colours.Greyscale;
const { ErrorRed, WarningOrange, SuccessGreen } = Colours.Messaging;

export const untriedStrength: Strength = {
  kind: PasswordStrengthTypes.strong,
  bars: [SilverGrey, SilverGrey, SilverGrey],
};

const weak: Strength = {
  kind: PasswordStrengthTypes.weak,
  bars: [ErrorRed, SilverGrey, SilverGrey],
};
const medium: Strength = {
  kind: PasswordStrengthTypes.medium,
  bars: [WarningOrange, WarningOrange, SilverGrey],
};
const strong: Strength = {
  kind: PasswordStrengthTypes.strong,
  bars: [SuccessGreen, SuccessGreen, SuccessGreen],
};

const strengthByScore = [weak, weak, medium, strong, strong] as const;

const estimator = new ZxcvbnFactory();

export const getPasswordStrength = (password: string): Strength =>
  strengthByScore[estimator.check(password).score];
