export { autofill } from './autofill';
export { checkWith } from './checkWith';
export { ErrorSummary } from './ErrorSummary';
export { PasswordField, TextField } from './TextField';
export { useDateField } from './useDateField';
export { useListField } from './useListField';
export { usePhoneField } from './usePhoneField';
export { useSubmit } from './useSubmit';
export { useTextField } from './useTextField';
