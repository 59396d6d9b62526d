/** The iPhone doesn't know Android's word. */
export const townAutofill = {
  autoComplete: 'postal-address-locality',
  textContentType: 'addressCity',
} as const;
