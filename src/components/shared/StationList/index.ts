export { StationList, type StationListProps } from './StationList';
