import { useState } from 'react';

import { TERMS_AND_CONDITIONS_SCREEN, useTrackScreenView } from '@/analytics';
import { Menu } from '@/components/shared/Menu';
import type { MenuItem } from '@/components/shared/Menu';
import { DOTCOM_URL } from '@/config/sites';
import type { ScreenOptions } from '@/core/navigation/navigator';
import { getTabConfig } from '@/core/navigation/tabs';
import { openExternalLink } from '@/core/services/links';
import { useAppSelector } from '@/core/store/hooks';
import { i18n } from '@/localisation';

import { Footnote } from './Footnote';
import { getTermsAndConditionsLink } from './getTermsAndConditionsLink';

/** The operator's legal pages, which open in the browser. */
export const TermsAndConditionsScreen = () => {
  useTrackScreenView(TERMS_AND_CONDITIONS_SCREEN);
  const locale = useAppSelector(state => state.locale.locale);
  // Read once when the screen mounts, so later renders show the same year.
  const [year] = useState(() => new Date().getFullYear());
  const pages = getTermsAndConditionsLink(locale);
  // An unknown market leaves `pages` undefined, and the default keeps that word out of the
  // address. In `be-fr` the privacy row ends in `be-fr/confidentialite-des-donnees`.
  const row = (title: string, linkType: string, page = ''): MenuItem => ({
    title,
    rightIcon: 'link',
    onPress: () => openExternalLink(linkType, `${DOTCOM_URL}/${locale}/${page}`),
  });

  return (
    <Menu
      theme="light"
      data={[
        row(i18n.t('tandc.label.conditions'), 'Conditions', pages?.conditions),
        row(i18n.t('tandc.label.privacy'), 'Privacy', pages?.privacy),
        row(i18n.t('tandc.label.cookies'), 'Cookies', pages?.cookies),
      ]}
      footer={<Footnote>{`© ${i18n.t('tandc.label.copyright', { year })}`}</Footnote>}
    />
  );
};

TermsAndConditionsScreen.options = (): ScreenOptions => ({
  topBar: { title: { text: i18n.t('tandc.label.tandc') } },
  statusBar: { visible: true },
  bottomTab: getTabConfig().more,
});
