export type LedgerEntry = {
  kind: 'journey' | 'claimed' | 'spent' | 'sent' | 'received' | 'exchanged';
  /** In milliseconds since 1970. */
  at: number;
  bookingReference?: string;
  /** Missing while the entry is pending. */
  rewardPoints?: number;
  statusPoints?: number;
};
