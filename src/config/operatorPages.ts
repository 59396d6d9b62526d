import * as manageBookingPages from './manageBookingPages';
import { WEBVIEW } from './webPages';

/** Undefined for a text that is no complete address. */
function getOrigin(address: string): string | undefined {
  try {
    return new URL(address).origin;
  } catch {
    return undefined;
  }
}

const addresses = [
  ...Object.values(WEBVIEW).map(({ baseUrl }) => baseUrl),
  ...Object.values(manageBookingPages),
];

/** Only pages of these may get the customer's tokens and tell the app what has happened. */
export const OPERATOR_ORIGINS: readonly string[] = [
  ...new Set(addresses.map(getOrigin).filter(origin => origin !== undefined)),
];

export const isOperatorPage = (address: string): boolean =>
  OPERATOR_ORIGINS.includes(getOrigin(address) ?? '');
