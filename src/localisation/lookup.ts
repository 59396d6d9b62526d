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
  /** A form's error messages come whole, for its validation schema. */
  t<Key extends FormErrorsKey>(key: Key): FormErrors[Key];
  t(key: TranslationKey, parameters?: TextParameters): string;
}

const instance = new I18n(undefined, {
  // The device's language until a market is chosen: the first launch reads it.
  locale: device.getLanguage(),
  defaultLocale: 'en-GB',
  enableFallback: true,
  // No key holds a "$", so the dots of a key never nest.
  defaultSeparator: '$',
  missingBehavior: 'guess',
  missingTranslationPrefix: 'MT: ',
  missingPlaceholder: () => '',
});

// Assigned, not handed to the constructor: that would merge a copy of all nine tables at every start.
instance.translations = tables;

export const i18n: Lookup = instance;

/** A market code outside the nine has no locale; the texts then stay as they are. */
export function setTranslationsLocale(locale: string | undefined) {
  if (!locale) return;
  instance.locale = locale;
  dayjs.locale(getLocaleMarket(locale));
}

export const getCurrentLocale = () => instance.locale;

export const uppercaseI18n = (key: TranslationKey, parameters?: TextParameters) =>
  i18n.t(key, parameters).toUpperCase();
