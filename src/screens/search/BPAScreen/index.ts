import './props';

export { BPAScreen } from './BPAScreen';
