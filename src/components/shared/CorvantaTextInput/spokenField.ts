export type FieldTexts = { label?: string; isError?: boolean; errorLabel?: string };

/** What a screen reader says for a field: its label and its error. */
export function getSpokenLabel({ label, isError, errorLabel }: FieldTexts): string | undefined {
  return [label, isError && errorLabel].filter(Boolean).join(', ') || undefined;
}

export const getSpokenField = (texts: FieldTexts) => ({
  'aria-label': getSpokenLabel(texts),
  'aria-invalid': texts.isError,
});
