export { useSubmit } from './useSubmit';
export { useTextField } from './useTextField';
