export { LegacyButton, type LegacyButtonProps } from './LegacyButton';
export { BUTTON_SIZES, BUTTON_TYPES, ICON_POSITIONS } from './constants';
