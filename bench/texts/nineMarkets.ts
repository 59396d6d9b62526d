/** A minimal page with one text, to measure the cost of the translation tables. */
import { i18n, setTranslationsLocale } from '@/localisation';

setTranslationsLocale('de-DE');
document.title = i18n.t('common.tabs.home');
performance.measure('first text', 'entry');
