import * as manageBookingPages from './manageBookingPages';
import { WEBVIEW } from './webPages';

/** Undefined if the text isn't a complete address. */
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

/** Only these pages receive the customer's tokens and can send messages to the app. */
export const OPERATOR_ORIGINS: readonly string[] = [
  ...new Set(addresses.map(getOrigin).filter(origin => origin !== undefined)),
];

export const isOperatorPage = (address: string): boolean =>
  OPERATOR_ORIGINS.includes(getOrigin(address) ?? '');
