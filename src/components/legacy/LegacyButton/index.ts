export { LegacyButton } from './LegacyButton';
export { BUTTON_SIZES, BUTTON_TYPES, ICON_POSITIONS } from './constants';
