export { JourneyLegs, type JourneyLegsProps } from './JourneyLegs';
export { serviceClassColour } from './serviceClassColour';
export { sayDuration } from './sayDuration';
