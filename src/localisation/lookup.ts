import 'dayjs/locale/de';
import 'dayjs/locale/en';
import 'dayjs/locale/fr';
import 'dayjs/locale/nl';

import dayjs from 'dayjs';
import { I18n } from 'i18n-js';

import { device } from '@/platform/device';

import { getLocaleMarket } from './markets';
import { tables } from './tables';
import type { FormErrors, FormErrorsKey, TranslationKey } from './texts';

export type TextParameters = Readonly<Record<string, string | number>>;

interface Lookup {
  /** A form's error messages are returned as an object, for its validation schema. */
  t<Key extends FormErrorsKey>(key: Key): FormErrors[Key];
  t(key: TranslationKey, parameters?: TextParameters): string;
}

const instance = new I18n(undefined, {
  // The device's language, until a market is chosen at the first start.
  locale: device.getLanguage(),
  defaultLocale: 'en-GB',
  enableFallback: true,
  // Keys contain dots but never a "$", so with this separator they are never treated as nested.
  defaultSeparator: '$',
  missingBehavior: 'guess',
  missingTranslationPrefix: 'MT: ',
  missingPlaceholder: () => '',
});

// Assigned instead of passed to the constructor, which would copy all nine tables at every start.
instance.translations = tables;

export const i18n: Lookup = instance;

/** An unknown market code has no locale. The texts then stay as they are. */
export function setTranslationsLocale(locale: string | undefined) {
  if (!locale) return;
  instance.locale = locale;
  dayjs.locale(getLocaleMarket(locale));
  device.setTextLanguage(locale);
}

export const getCurrentLocale = () => instance.locale;

export const uppercaseI18n = (key: TranslationKey, parameters?: TextParameters) =>
  i18n.t(key, parameters).toUpperCase();

/** French has a space before the colon, which must not end up alone on the next line. */
export const withColon = (label: string) =>
  instance.locale.startsWith('fr') ? `${label}\u00a0:` : `${label}:`;
