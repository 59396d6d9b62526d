export { JourneyLegs, type JourneyLegsProps } from './JourneyLegs';
export { CancelledLabel } from './LegSection';
export { getDrawnLegs } from './drawnLegs';
export { serviceClassColour } from './serviceClassColour';
export { sayDuration } from './sayDuration';
