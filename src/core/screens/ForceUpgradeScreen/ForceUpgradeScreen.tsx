/*
 * Shows a page that asks the traveller to update, with a single button that opens the store page.
 * The link follows the language of the market held in the store, while the texts come from i18n.
 * The ways back are closed in two places, by a hook in the component and by the options set after
 * it, so keep the two in step.
 */
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Button } from '@/components/shared/Button';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { Pictogram } from '@/components/shared/Pictogram';
import { Colours } from '@/components/shared/tokens';
import type { ScreenComponent } from '@/core/navigation/navigator';
import { openInStoreLink } from '@/core/services/links';
import { useDisableAndroidBackButton } from '@/core/services/useDisableAndroidBackButton';
import { useAppSelector } from '@/core/store/hooks';
import { getLocaleLanguage, i18n } from '@/localisation';

import { BrandBackdrop } from './BrandBackdrop';
import { GAP, styles } from './ForceUpgradeScreen.styles';

const { White } = Colours.Greyscale;

/** Can't be closed: the operator requires everyone to update. */
export const ForceUpgradeScreen: ScreenComponent<'ForceUpgradeScreen'> = () => {
  // The options below only turn off the swipe back; Android's back button needs this hook.
  useDisableAndroidBackButton();
  // The inset is only known at run time, so the bottom padding is set inline: an inset of 34 gives
  // 34 plus GAP.
  const { bottom } = useSafeAreaInsets();
  const market = useAppSelector(state => state.locale.locale);
  // A market without a known language gets the English link.
  const openStorePage = openInStoreLink(getLocaleLanguage(market) ?? 'en');
  const downloadNow = i18n.t('update.cta.downloadNow');

  return (
    <ScrollView
      style={styles.page}
      contentContainerStyle={[styles.content, { paddingBottom: bottom + GAP }]}
    >
      <CorvantaText variant="BrandSemiHeadingM" colour={White} style={styles.text}>
        {i18n.t('update.title')}
      </CorvantaText>
      <BrandBackdrop />
      <View style={styles.notice}>
        <Pictogram icon="phoneLight" size={128} />
        <CorvantaText variant="BodyXLBold" colour={White} style={styles.text}>
          {i18n.t('update.copy')}
        </CorvantaText>
        <Button
          text={downloadNow}
          accessibilityLabel={downloadNow}
          testId="download-app"
          onPressHandler={openStorePage}
          style={styles.button}
        />
      </View>
    </ScrollView>
  );
};

// Hiding the top bar and the tabs also removes their ways to leave the page.
ForceUpgradeScreen.options = () => ({
  popGesture: false,
  statusBar: { drawBehind: false, background: Colours.Core.CoreNavy },
  topBar: { visible: false },
  bottomTabs: { visible: false },
});
