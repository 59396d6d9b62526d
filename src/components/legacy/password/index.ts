export { LegacyCorvantaPasswordInput } from './LegacyCorvantaPasswordInput';
export { PasswordInputWithErrorLabel } from './PasswordInputWithErrorLabel';
