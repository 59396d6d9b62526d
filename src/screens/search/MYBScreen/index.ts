import './props';

export { MYBScreen } from './MYBScreen';
