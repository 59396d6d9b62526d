export { TextWithSwitch, type TextWithSwitchProps } from './TextWithSwitch';
