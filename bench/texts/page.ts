/** The smallest page that shows a text: what a start pays for its language. */
import { i18n, setTranslationsLocale } from '@/localisation';

setTranslationsLocale('de-DE');
document.title = i18n.t('common.tabs.home');
performance.measure('first text', 'entry');
