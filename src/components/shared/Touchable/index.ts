export { Touchable, type TouchableProps } from './Touchable';
export { TouchArea } from './TouchArea';
