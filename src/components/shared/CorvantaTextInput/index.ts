export { CorvantaTextInput, type CorvantaTextInputProps } from './CorvantaTextInput';
