/** Completes addresses that start with "/": they belong to the server that the app came from. */
export const atAppServer = (address = ''): string =>
  address.startsWith('/') ? window.location.origin + address : address;
