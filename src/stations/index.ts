export { getDefaultOdPairs, getVireoStationByUic } from './lookup';
export { getDistance, getNearbyStations, getTextualUnit, isUsingImperial } from './rules/distance';
export type { NearbyStation } from './rules/distance';
export { addRecentStation, getFilteredRecentStations } from './rules/recentStations';
export { getFilteredStations, getPopularStationsForType } from './rules/selection';
export type { JourneyEnd, SearchJourney } from './rules/selection';
export { setStationData, stationDataReducer } from './slice';
export type { PopularStation, Station, StationDataState, StationTable } from './state';
export { getVireoStationData } from './tables';
