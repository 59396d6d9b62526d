/*
 * Shows the help menu, where three rows hand an address to `openExternalLink` and the last one
 * pushes the legal pages inside the app. Locale and app version are read from the store, so the
 * addresses and the footer follow it when either changes. The FAQ address is built from the whole
 * locale, the contact address from its language alone.
 */
import { HELP_AND_FEEDBACK_SCREEN, useTrackScreenView } from '@/analytics';
import { Menu } from '@/components/shared/Menu';
import { isIOS } from '@/config/device';
import { APP_STORE_LINK, GOOGLE_PLAY_LINK } from '@/config/stores';
import { TermsAndConditionsScreen } from '@/core/navigation/names';
import type { ScreenOptions } from '@/core/navigation/navigator';
import { getTabConfig } from '@/core/navigation/tabs';
import { useNavigation } from '@/core/navigation/useNavigation';
import { openExternalLink } from '@/core/services/links';
import { useAppSelector } from '@/core/store/hooks';
import { getLocaleLanguage, i18n } from '@/localisation';

import { Footnote } from './Footnote';

export const HelpAndFeedbackScreen = () => {
  useTrackScreenView(HELP_AND_FEEDBACK_SCREEN);
  const { push } = useNavigation();
  const locale = useAppSelector(state => state.locale.locale);
  const appVersion = useAppSelector(state => state.app.appVersion);
  // For `fr-fr` this is `fr`. The fallback keeps it a string when the locale yields no language.
  const lang = getLocaleLanguage(locale) ?? '';

  return (
    <Menu
      theme="light"
      data={[
        {
          title: i18n.t('helpAndFeedback.label.faq'),
          rightIcon: 'link',
          onPress: () => openExternalLink('FAQ', i18n.t('helpAndFeedback.faqs.url', { locale })),
        },
        {
          title: i18n.t('helpAndFeedback.label.letUsKnow'),
          rightIcon: 'link',
          onPress: () =>
            openExternalLink('LetUsKnow', i18n.t('helpAndFeedback.letUsKnow.url', { lang })),
        },
        {
          title: i18n.t('helpAndFeedback.label.reviewInAppStore'),
          rightIcon: 'link',
          onPress: () =>
            openExternalLink('ReviewAppStore', isIOS ? APP_STORE_LINK : GOOGLE_PLAY_LINK),
        },
        {
          title: i18n.t('tandc.label.tandc'),
          // `void` drops the promise of the push, so nothing here waits for the next screen.
          onPress: () => void push({ name: TermsAndConditionsScreen }),
        },
      ]}
      footer={<Footnote>{`${i18n.t('common.version')} ${appVersion ?? ''}`}</Footnote>}
    />
  );
};

// A function, so the title is translated when the options are asked for and not when the module
// loads.
HelpAndFeedbackScreen.options = (): ScreenOptions => ({
  topBar: { title: { text: i18n.t('more.label.helpAndFeedback') } },
  statusBar: { visible: true },
  bottomTab: getTabConfig().more,
});
