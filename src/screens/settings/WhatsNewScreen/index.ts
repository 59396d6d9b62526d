import './props';

export { WhatsNewScreen } from './WhatsNewScreen';
