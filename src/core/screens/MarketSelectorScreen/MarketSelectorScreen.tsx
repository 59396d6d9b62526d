/*
 * Lists every market with its flag, country and language, and marks the one held in the store. A
 * press passes the choice to chooseMarket and then leaves the screen. The mark comes straight from
 * the store, so there is no local selection to keep in step.
 */
import { MARKET_SELECTOR_SCREEN, useTrackScreenView } from '@/analytics';
import { Menu } from '@/components/shared/Menu';
import type { ScreenComponent } from '@/core/navigation/navigator';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useAppSelector } from '@/core/store/hooks';
import { i18n, MarketCode } from '@/localisation';

import { chooseMarket } from './chooseMarket';
import { FlagIcon } from './FlagIcon';

export const MarketSelectorScreen: ScreenComponent<'MarketSelectorScreen'> = () => {
  useTrackScreenView(MARKET_SELECTOR_SCREEN);
  const { pop } = useNavigation();
  const current = useAppSelector(state => state.locale.locale);

  return (
    <Menu
      theme="light"
      hideRightIcons
      data={Object.values(MarketCode).map(market => ({
        leftIconComponent: <FlagIcon locale={market} />,
        title: i18n.t(`countries.${market}.name`),
        subTitle: i18n.t(`countries.${market}.lang`),
        isSelected: market === current,
        onPress: () => {
          chooseMarket(market);
          void pop();
        },
      }))}
    />
  );
};

// A function, so that the title is translated when the options are requested, not when the module
// loads.
MarketSelectorScreen.options = () => ({
  topBar: { title: { text: i18n.t('settings.label.countryAndLanguage') } },
});
