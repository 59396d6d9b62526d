/*
 * Turns a typed password into a grade and the colours of its three bars. The zxcvbn library gives
 * a score from 0 to 4, which serves as the index into a table of ready-made ratings.
 */
import { ZxcvbnFactory } from '@zxcvbn-ts/core';

import { Colours } from '@/components/shared/tokens';

/** The grades, as named in the translations. */
const PasswordStrengthTypes = {
  strong: 'strong',
  weak: 'weak',
  medium: 'medium',
} as const;

export type PasswordStrength = {
  kind: keyof typeof PasswordStrengthTypes;
  /** The colours of the meter's bars, from left to right. */
  bars: readonly [string, string, string];
};

const { SilverGrey } = Colours.Greyscale;
const { ErrorRed, WarningOrange, SuccessGreen } = Colours.Messaging;

const weak: PasswordStrength = {
  kind: PasswordStrengthTypes.weak,
  bars: [ErrorRed, SilverGrey, SilverGrey],
};
const medium: PasswordStrength = {
  kind: PasswordStrengthTypes.medium,
  bars: [WarningOrange, WarningOrange, SilverGrey],
};
const strong: PasswordStrength = {
  kind: PasswordStrengthTypes.strong,
  bars: [SuccessGreen, SuccessGreen, SuccessGreen],
};

/**
 * Needs one entry for each score: 0 and 1 are weak, 2 is medium, 3 and 4 are strong.
 */
const strengthByScore = [weak, weak, medium, strong, strong] as const;

const estimator = new ZxcvbnFactory();

export const getPasswordStrength = (password: string): PasswordStrength =>
  strengthByScore[estimator.check(password).score];
