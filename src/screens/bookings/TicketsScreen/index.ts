import './props';

export { TicketsScreen } from './TicketsScreen';
