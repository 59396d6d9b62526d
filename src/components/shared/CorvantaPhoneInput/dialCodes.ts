import type { MarketCode } from '@/localisation/markets';
import type { PickerItem } from '@/platform/valuePicker/contract';

import { PHONE_CODES } from './phoneCodes';

type PhoneCode = (typeof PHONE_CODES)[number];

/** The open list shows the country's name, the closed field only the code. */
export const PHONE_INPUT_CODES: readonly PickerItem[] = PHONE_CODES.map(({ name, value }) => ({
  value,
  label: `(${value}) ${name}`,
  inputLabel: value,
}));

const rows = Object.fromEntries(PHONE_CODES.map(row => [row.code, row])) as Record<
  PhoneCode['code'],
  PhoneCode
>;

/** The most likely country of a phone number, by market. */
const DEFAULT_AREA_CODES: Partial<Record<string, PhoneCode>> & Record<MarketCode, PhoneCode> = {
  'uk-en': rows.GB,
  'be-en': rows.BE,
  'be-fr': rows.BE,
  'be-nl': rows.BE,
  'fr-fr': rows.FR,
  'nl-nl': rows.NL,
  'de-de': rows.DE,
  'rw-en': rows.GB,
  'us-en': rows.US,
  'xx-xx': rows.GB,
};

/** The stored code if the picker has it, otherwise the market's. */
export function getStartingDialCode(stored: string | undefined, market: string): string {
  if (stored && PHONE_CODES.some(({ value }) => value === stored)) return stored;
  return (DEFAULT_AREA_CODES[market] ?? DEFAULT_AREA_CODES['uk-en']).value;
}

/**
 * The dial code that a form starts with. Some records have none, or lack its plus sign: the number
 * then gets the one that the field shows. A code that the picker doesn't know stays.
 */
export const completeDialCode = (stored: string | null | undefined, market: string): string =>
  stored?.startsWith('+') ? stored : getStartingDialCode(stored ? `+${stored}` : undefined, market);
