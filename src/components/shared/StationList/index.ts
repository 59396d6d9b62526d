export { StationList, type NearbyStation, type StationListProps } from './StationList';
