export { CorvantaPasswordInput, type CorvantaPasswordInputProps } from './CorvantaPasswordInput';
