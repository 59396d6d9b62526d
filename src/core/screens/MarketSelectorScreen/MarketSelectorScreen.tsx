import { MARKET_SELECTOR_SCREEN, useTrackScreenView } from '@/analytics';
import { Menu } from '@/components/shared/Menu';
import type { ScreenOptions } from '@/core/navigation/navigator';
import { useAppSelector } from '@/core/store/hooks';
import { i18n, MarketCode } from '@/localisation';

import { chooseMarket } from './chooseMarket';
import { FlagIcon } from './FlagIcon';

export const MarketSelectorScreen = ({ componentId }: { componentId: string }) => {
  useTrackScreenView(MARKET_SELECTOR_SCREEN);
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
        onPress: () => chooseMarket(market, componentId),
      }))}
    />
  );
};

MarketSelectorScreen.options = (): ScreenOptions => ({
  topBar: {
    visible: true,
    drawBehind: false,
    title: { text: i18n.t('settings.label.countryAndLanguage') },
  },
});
