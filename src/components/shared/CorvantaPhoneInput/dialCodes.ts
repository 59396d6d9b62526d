import type { MarketCode } from '@/localisation/markets';
import type { PickerItem } from '@/platform/valuePicker/contract';

import { PHONE_CODES } from './phoneCodes';

type PhoneCode = (typeof PHONE_CODES)[number];

/** The open list names the country, the closed field shows the code alone. */
export const PHONE_INPUT_CODES: readonly PickerItem[] = PHONE_CODES.map(({ name, value }) => ({
  value,
  label: `(${value}) ${name}`,
  inputLabel: value,
}));

const rows = Object.fromEntries(PHONE_CODES.map(row => [row.code, row])) as Record<
  PhoneCode['code'],
  PhoneCode
>;

/** Where a number most likely belongs, by market. */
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

/** The stored code when the picker has it, else that of the market. */
export function getStartingDialCode(stored: string | undefined, market: string): string {
  if (stored && PHONE_CODES.some(({ value }) => value === stored)) return stored;
  return (DEFAULT_AREA_CODES[market] ?? DEFAULT_AREA_CODES['uk-en']).value;
}
