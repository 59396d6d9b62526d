export { getDefaultOdPairs, getVireoStationByUic } from './lookup';
export { setStationData, stationDataReducer } from './slice';
export type { PopularStation, Station, StationDataState, StationTable } from './state';
export { getVireoStationData } from './tables';
