/** The phone's own keeper of tickets. An address leads to the file of one pass. */
export interface PassbookManager {
  /** Whether passes can be added on this phone. */
  passbookAvailability: () => Promise<boolean>;
  /** Shows the system's sheet for a pass, and settles when the traveller is done with it. */
  add: (passBookLink: string) => Promise<void>;
}
