/*
 * Draws the full-screen message that stands in for content that crashed. Without a navigation bar,
 * the logo takes the bar's place and brings the top margin with it. Otherwise the text gets that
 * margin itself. The picture is pushed to the lower edge by the spacing of the column.
 */
import { Image, StyleSheet, View } from 'react-native';

import errorScreen from '@/assets/errorScreen.png';
import { LegacyCorvantaText } from '@/components/legacy/LegacyCorvantaText';
import { COLOUR_PRIMARY } from '@/components/legacy/theme';
import { BrandLogo } from '@/components/shared/BrandLogo';
import { Button, ButtonTypes } from '@/components/shared/Button';
import { isIphoneXorAbove, isSmallDevice } from '@/components/shared/device';
import { spaceTokens } from '@/components/shared/tokens';
import { isAndroid } from '@/config/device';
import { i18n } from '@/localisation';

/**
 * Leaving out `onGoBack` removes the button, so a caller with nowhere to return to should not pass
 * one.
 */
type CrashNoticeProps = { hasNoNavigation: boolean; onGoBack?: () => void };

/** Fills the screen. The traveller can only leave it. */
export function CrashNotice({ hasNoNavigation, onGoBack }: CrashNoticeProps) {
  return (
    <View style={styles.notice}>
      {hasNoNavigation && (
        <View testID="crashLogo" style={styles.logo}>
          <BrandLogo starColour="#FFFFFF" />
        </View>
      )}
      <View style={!hasNoNavigation && styles.belowBar}>
        <LegacyCorvantaText fontType="secondary" role="alert" style={styles.message}>
          {i18n.t('common.label.crashError')}
        </LegacyCorvantaText>
        {onGoBack && (
          <Button
            variant={ButtonTypes.SECONDARY}
            text={i18n.t('common.goBack')}
            onPressHandler={onGoBack}
            style={styles.goBack}
          />
        )}
      </View>
      <Image source={errorScreen} style={styles.picture} />
    </View>
  );
}

/**
 * Android is decided first, so the check for newer iPhones only matters on other platforms. For
 * example, `byPhone(4, 35, 25)` gives 4 on Android, 35 if `isIphoneXorAbove` says yes, and 25
 * otherwise.
 */
const byPhone = (android: number, notched: number, iPhone: number) => {
  if (isAndroid) return android;
  return isIphoneXorAbove() ? notched : iPhone;
};

/**
 * Built once, when the module loads, so the device checks aren't repeated for each notice.
 * `byPhone` is a constant that is called here, so it has to be defined above.
 */
const styles = StyleSheet.create({
  notice: {
    flex: 1,
    flexDirection: 'column',
    justifyContent: 'space-between',
    backgroundColor: COLOUR_PRIMARY,
    paddingHorizontal: isSmallDevice() ? 10 : 35,
  },
  logo: {
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: byPhone(4, 41, 17),
    backgroundColor: COLOUR_PRIMARY,
  },
  belowBar: { marginTop: byPhone(4, 35, 25) },
  message: { fontSize: 22, color: '#FFFFFF', textAlign: 'center' },
  goBack: { marginTop: spaceTokens.l },
  picture: { alignSelf: 'center' },
});
