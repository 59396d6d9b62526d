export { Button, type ButtonProps } from './Button';
export { ButtonSize, ButtonTypes, type ButtonType } from './constants';
