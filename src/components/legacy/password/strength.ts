const PASSWORD = { LENGTH: 8, PASSES_RULES: 3 } as const;

/** Also the last part of the translation keys. */
const indicators = { STRONG: 'strong', MEDIUM: 'medium', WEAK: 'weak' } as const;

export type Indicator = (typeof indicators)[keyof typeof indicators];

/**
 * Each character belongs to one class. Anything that isn't an ASCII letter or digit is a symbol.
 */
const classify = (password: string) => ({
  lower: /[a-z]/.test(password),
  upper: /[A-Z]/.test(password),
  number: /[0-9]/.test(password),
  symbol: /[^a-zA-Z0-9]/.test(password),
});

const countPasses = (validations: ReturnType<typeof classify>) =>
  Object.values(validations).filter(Boolean).length;

function passwordIndicator(passes: number, length: number): Indicator {
  if (passes < 4 || length < 9) return indicators.WEAK;
  return length < 10 ? indicators.MEDIUM : indicators.STRONG;
}

/** Independent of the rule: a password can be valid and still be weak. */
export function strength(password: string) {
  const validations = classify(password);
  const passes = countPasses(validations);
  const length = password.length >= PASSWORD.LENGTH;
  const rules = passes >= PASSWORD.PASSES_RULES;
  return {
    validations,
    indicator: passwordIndicator(passes, password.length),
    length,
    rules,
    passes: length && rules,
  };
}
