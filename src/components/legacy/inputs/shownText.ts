type FieldText = {
  value?: string;
  maxLength?: number;
  errorMessage?: string | null;
  showErrorMessage?: boolean;
};

/** A message takes the place of the value, and may then be as long as it is. */
export function getShownText({ value, maxLength, errorMessage, showErrorMessage }: FieldText) {
  return showErrorMessage && errorMessage
    ? { value: errorMessage, maxLength: errorMessage.length }
    : { value, maxLength };
}
