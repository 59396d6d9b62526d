/*
 * Describes the station and train-time state and its start, which selects London to Paris so that
 * both ends have a number from the beginning.
 */
import { STATION_UIC_CODES } from '@/data/bookings/constants';

/** Which end of the journey a station is for. */
export type RttiDirection = 'origin' | 'destination';

export type RttiState = {
  recentStations: Record<RttiDirection, unknown[]>;
  stations: unknown[];
  trains: unknown[];
  /** UIC station numbers. */
  stationSelect: Record<RttiDirection, number>;
  /**
   * Kept apart from the flag for train times, because both requests can run at once.
   */
  isRequestingStations: boolean;
  isRequestingTrainTimes: boolean;
  error: boolean;
};

export const initialRtti: RttiState = {
  recentStations: { origin: [], destination: [] },
  stations: [],
  trains: [],
  stationSelect: { origin: STATION_UIC_CODES.london, destination: STATION_UIC_CODES.paris },
  isRequestingStations: false,
  isRequestingTrainTimes: false,
  error: false,
};
