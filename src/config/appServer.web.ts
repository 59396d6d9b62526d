/** An address that begins with "/" belongs to the server that the app came from. */
export const atAppServer = (address = ''): string =>
  address.startsWith('/') ? window.location.origin + address : address;
