export { TravelInfoWidget } from './TravelInfoWidget';
