import { PHONE_CODES } from '@/components/shared/CorvantaPhoneInput/phoneCodes';

/** The longest matching dial code wins: +1 is North America, +1242 the Bahamas. */
export function findDialCode(phoneNumber: string): string | undefined {
  const [longest] = PHONE_CODES.map(({ value }) => value)
    .filter(code => phoneNumber.startsWith(code))
    .toSorted((one, other) => other.length - one.length);
  return longest;
}
