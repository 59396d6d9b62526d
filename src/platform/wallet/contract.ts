/** The phone's wallet for tickets. `address` is the URL of a pass. */
export interface PassbookManager {
  /** Whether passes can be added on this phone. */
  passbookAvailability: () => Promise<boolean>;
  /**
   * Opens the system's sheet for a pass, or its link if it had been added before. Resolves when the
   * traveller has closed the sheet.
   */
  add: (passBookLink: string) => Promise<void>;
}
