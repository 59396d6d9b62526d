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

const isKnown = (dialCode: string) => PHONE_CODES.some(({ value }) => value === dialCode);

/** The stored code if the picker has it, otherwise the market's. */
export function getStartingDialCode(stored: string | undefined, market: string): string {
  if (stored && isKnown(stored)) return stored;
  return (DEFAULT_AREA_CODES[market] ?? DEFAULT_AREA_CODES['uk-en']).value;
}

/**
 * The dial code that a form starts with. Some records have none, or lack its plus sign: the number
 * then gets the one that the field shows. A code that the picker doesn't know stays.
 */
export const completeDialCode = (stored: string | null | undefined, market: string): string =>
  stored?.startsWith('+') ? stored : getStartingDialCode(stored ? `+${stored}` : undefined, market);

/** Leading zeros are only dialled within the country. */
const withoutLeadingZeros = (number: string) => number.replace(/^0+/, '');

/**
 * North Americans also write their numbers with the 1 that begins the dial code. Elsewhere a number can
 * begin with 1 itself, so this needs the country, which may be chosen last.
 */
export const withoutDialCode = (number: string, dialCode: string) =>
  dialCode.startsWith('+1') ? number.replace(/^1/, '') : number;

/**
 * The digits of what was typed, or of what the phone has filled in. A whole number, such as
 * "+44 7700 900123" or "0044 7700 900123", also has its dial code. If the picker doesn't know that
 * one, the plus sign stays, and the form refuses the number.
 */
export function readNumber(text: string): { dialCode?: string; number: string } {
  const digits = text.replace(/\D/g, '');
  const whole = text.includes('+') ? digits : /^00(\d{7,})/.exec(digits)?.[1];
  if (whole === undefined) return { number: withoutLeadingZeros(digits) };

  // The shortest is always right: "+1 264" is a part of "+1".
  const dialCode = [1, 2, 3, 4].map(length => `+${whole.slice(0, length)}`).find(isKnown);
  const number = dialCode && withoutLeadingZeros(whole.slice(dialCode.length - 1));
  return number ? { dialCode, number } : { number: `+${whole}` };
}
