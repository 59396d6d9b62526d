type FieldText = {
  value?: string;
  maxLength?: number;
  errorMessage?: string | null;
  showErrorMessage?: boolean;
};

/** An error replaces the value, and isn't limited to the field's length. */
export function getShownText({ value, maxLength, errorMessage, showErrorMessage }: FieldText) {
  return showErrorMessage && errorMessage
    ? { value: errorMessage, maxLength: errorMessage.length }
    : { value, maxLength };
}
