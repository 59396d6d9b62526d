/** Which end of the journey a station stands for. */
export type RttiDirection = 'origin' | 'destination';

export type RttiState = {
  recentStations: Record<RttiDirection, unknown[]>;
  stations: unknown[];
  trains: unknown[];
  /** UIC station numbers. */
  stationSelect: Record<RttiDirection, number>;
  isRequestingStations: boolean;
  isRequestingTrainTimes: boolean;
  error: boolean;
};
