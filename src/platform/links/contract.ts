/** Opens addresses with the phone. Use `core/services/links` instead, which rejects unsafe ones. */
export interface Links {
  canOpen: (address: string) => Promise<boolean>;
  open: (address: string) => Promise<void>;
}
