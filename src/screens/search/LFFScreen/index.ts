import './props';

export { LFFScreen } from './LFFScreen';
