/** The phone's own opener of addresses. Callers go through `core/services/links`, which refuses bad ones. */
export interface Links {
  canOpen: (address: string) => Promise<boolean>;
  open: (address: string) => Promise<void>;
}
