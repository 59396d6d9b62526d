import { ANALYTICS_EVENT } from '@/analytics/events';
import { sendDataLayer } from '@/analytics/facade';
import { isIOS } from '@/config/device';
import { appInfo, getStorePage } from '@/config/stores';
import { links } from '@/platform/links';

/**
 * The addresses that the app may open. Some come from web pages and texts, which could contain
 * anything.
 */
const OPENED_SCHEMES = [
  'http',
  'https',
  'mailto',
  'tel',
  'telprompt',
  'itms-apps',
  'market',
  'app-settings',
  'geo',
  'maps',
];

const getScheme = (address: string) => /^([a-z][a-z\d+.-]*):/i.exec(address)?.[1]?.toLowerCase();

/** All addresses outside the app are opened here. Callers handle a failure to open. */
async function openAddress(address: string): Promise<void> {
  if (!OPENED_SCHEMES.includes(getScheme(address) ?? '')) {
    console.warn('Refused to open the address', address);
    return;
  }
  await links.open(address);
}

/** Opens an address if an app on this phone can handle it. */
export async function openUrl(url: string): Promise<void> {
  try {
    const isSupported = await links.canOpen(url);
    console.log('isSupported', isSupported);
    if (!isSupported) throw new Error(`Invalid URL provided: ${url}`);
  } catch (error) {
    console.log('Could not open the url with:', error);
    return;
  }
  await openAddress(url);
}

/** Pass `reportedEndpoint` if the address contains the traveller's name; it is reported instead. */
export function openExternalLink(
  link_type: string,
  link_endpoint: string,
  reportedEndpoint = link_endpoint,
): void {
  void sendDataLayer({
    event: ANALYTICS_EVENT.EXTERNAL_LINK,
    link_type,
    link_endpoint: reportedEndpoint,
  });
  openAddress(link_endpoint).catch((error: unknown) =>
    console.log('Could not open the link', error),
  );
}

/** Returns a function that opens the app's page in this phone's store. */
export function openInStoreLink(language: string): () => void {
  const storePage = getStorePage(appInfo, language);
  return () => {
    openAddress(storePage).catch((error: unknown) => console.error('Error opening URL: ', error));
  };
}

export const openInStore = (
  appName: string,
  appStoreId: string,
  region = 'us',
  playStoreId = '',
): Promise<void> => openUrl(getStorePage({ appName, appStoreId, playStoreId }, region));

/** "+44 (0)20 …": behind a country's code the zero isn't dialled. */
const TRUNK_ZERO = /^(\s*(?:\+|00)[\d\s]+)\(0\)/;

function getDiallableNumber(number: unknown): string {
  if (!number) throw new Error('No number provided');
  if (typeof number !== 'string') throw new Error('Number should be string');
  return number.replace(TRUNK_ZERO, '$1').replace(/[^\d+]/g, '');
}

/** Accepts a number as it is printed. iPhones ask before they dial. */
export async function openPhoneCallLink(number: unknown): Promise<void> {
  let digits: string;
  try {
    digits = getDiallableNumber(number);
  } catch (error) {
    console.log('Could not open openPhoneCallLink with:', error);
    return;
  }
  await openUrl(`${isIOS ? 'telprompt' : 'tel'}:${digits}`);
}
