export { CARD_PRESSED_OPACITY, Touchable, type TouchableProps } from './Touchable';
export { TouchArea } from './TouchArea';
