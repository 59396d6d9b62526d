import type { Station } from '@/stations/state';

/** `expiresAt` is an ISO 8601 text with offset, a week after the station was chosen. */
export type RecentStation = { expiresAt: string; station: Station };

export type BookingMagnetState = {
  origin: Station | null;
  destination: Station | null;
  recentStations: RecentStation[];
};

export const initialBookingMagnet: BookingMagnetState = {
  origin: null,
  destination: null,
  recentStations: [],
};
