export { JourneyLegs, type JourneyLegsProps } from './JourneyLegs';
