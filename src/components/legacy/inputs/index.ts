export { Checkbox } from './Checkbox';
export { CheckboxWithErrorLabel } from './CheckboxWithErrorLabel';
export { CorvantaDateInput } from './CorvantaDateInput';
export { InfoBox } from './InfoBox';
export { LegacyCorvantaTextInput } from './LegacyCorvantaTextInput';
export { TextInputWithErrorLabel } from './TextInputWithErrorLabel';
