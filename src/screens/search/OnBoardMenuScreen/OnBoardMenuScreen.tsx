/*
 * Decides which language's menus to show and gives each type its own tab. The tags in the store
 * serve as the sign that a language has menus, while useLatestMenus updates the traveller's
 * language in the background. When new tags arrive, the selectors render the screen again and the
 * documents' keys change.
 */
import { CorvantaLoader } from '@/components/shared/CorvantaLoader';
import { TabView } from '@/components/shared/TabView';
import type { ScreenComponent } from '@/core/navigation/navigator';
import { useAppSelector } from '@/core/store/hooks';
import type { MenuType } from '@/data/menus/state';
import { getSimplifiedLocale, i18n } from '@/localisation';

import { MenuDocument } from './MenuDocument';
import { MenusMissing } from './MenusMissing';
import { useLatestMenus } from './useLatestMenus';

/**
 * The order of the tabs. The first one is open at the start.
 */
const TABS: readonly MenuType[] = ['drinks', 'menu', 'deals'];

/**
 * The café's menus, also available offline. Shown in the traveller's language as soon as they are
 * there.
 */
export const OnBoardMenuScreen: ScreenComponent<'OnboardMenuScreen'> = () => {
  const market = useAppSelector(state => state.locale.locale);
  const { menuEtags } = useAppSelector(state => state.pdfs.onBoardMenu);
  const language = getSimplifiedLocale(market);
  const { hasFailed, tryAgain } = useLatestMenus(language);

  // With German selected and no German tags yet, this gives 'en', although the download above is
  // still for German.
  const lang = menuEtags[language] ? language : 'en';
  const etags = menuEtags[lang];
  // A failed update matters only if there is nothing to show. Otherwise the stored menus stay
  // visible without a message.
  if (!etags) return hasFailed ? <MenusMissing onTryAgain={tryAgain} /> : <CorvantaLoader />;

  return (
    <TabView
      initialIndex={0}
      routes={TABS.map(type => ({
        key: type,
        title: i18n.t(`onboardMenu.label.${type}`),
        // Remounts the document when a newer menu has replaced it.
        component: <MenuDocument key={`${lang} ${etags[type]}`} lang={lang} type={type} />,
      }))}
    />
  );
};

OnBoardMenuScreen.options = () => ({
  topBar: { title: { text: i18n.t('onboardMenu.label.foodOnBoard') } },
});
