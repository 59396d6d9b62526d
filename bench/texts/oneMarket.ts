/*
 * Builds its own translator from the German and British English tables alone, sets one of its
 * texts as the page title and measures the time since the mark `entry`.
 */
import 'dayjs/locale/de';

/** The same page with a single market. */
import dayjs from 'dayjs';
import { I18n } from 'i18n-js';

import { deDE } from '@/localisation/de';
import { enGB } from '@/localisation/en';
import { device } from '@/platform/device';

const i18n = new I18n(undefined, {
  locale: device.getLanguage(),
  defaultLocale: 'en-GB',
  enableFallback: true,
  defaultSeparator: '$',
});
i18n.translations = { 'de-DE': deDE, 'en-GB': enGB };
i18n.locale = 'de-DE';
dayjs.locale('de');
document.title = i18n.t('common.tabs.home');
performance.measure('first text', 'entry');
