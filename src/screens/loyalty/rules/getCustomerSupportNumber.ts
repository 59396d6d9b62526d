import { SERVICE_NUMBERS } from '@/config/sites';

/** Replaces the leading 0, which must not be dialled from abroad. */
const fromAbroad = (countryCode: string, number: string) => number.replace(/^0/, `${countryCode} `);

const belgium = fromAbroad('+32', SERVICE_NUMBERS.belgium);

const numbers: Readonly<Record<string, string>> = {
  'be-fr': belgium,
  'be-nl': belgium,
  'be-en': belgium,
  'de-de': fromAbroad('+49', SERVICE_NUMBERS.germany),
  'fr-fr': fromAbroad('+33', SERVICE_NUMBERS.france),
  'nl-nl': fromAbroad('+31', SERVICE_NUMBERS.netherlands),
};

/** The market's customer service. Members may call from any country that the trains go to. */
export const getCustomerSupportNumber = ({ locale }: { locale: string }): string =>
  numbers[locale] ?? fromAbroad('+44', SERVICE_NUMBERS.uk);
