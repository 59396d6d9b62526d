import './props';

export { JourneyBreakdownScreen } from './JourneyBreakdownScreen';
