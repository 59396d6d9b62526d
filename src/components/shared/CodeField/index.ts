export { CodeField as default, type CodeFieldProps } from './CodeField';
