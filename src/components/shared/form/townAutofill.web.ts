/** The browser's word for a town, which React Native's types don't list. */
export const townAutofill = {
  autoComplete: 'address-level2' as 'postal-address-locality',
};
