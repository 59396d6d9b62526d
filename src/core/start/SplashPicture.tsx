/*
 * Draws the logo centred on navy, with a message below it while onlyWindow reports that the app is
 * open elsewhere. The hook is called on each render, before the &&, so the order of hooks stays
 * the same.
 */
import { StyleSheet, View } from 'react-native';

import { BrandLogo } from '@/components/shared/BrandLogo';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import { i18n } from '@/localisation';
import { onlyWindow } from '@/platform/onlyWindow';

const { White } = Colours.Greyscale;

/**
 * The same picture as the system's splash screen, so that nothing flashes before the first screen.
 */
export const SplashPicture = () => (
  <View style={styles.page}>
    <BrandLogo height={48} />
    {onlyWindow.useIsOpenElsewhere() && <OpenElsewhere />}
  </View>
);

/**
 * The message can join a picture that is already on show, and the alert role asks screen readers
 * to announce it then.
 */
const OpenElsewhere = () => (
  <View role="alert" style={styles.message}>
    <CorvantaText role="heading" variant="BrandSemiHeadingM" colour={White} textAlign="center">
      {i18n.t('openElsewhere.title')}
    </CorvantaText>
    <CorvantaText variant="BodyL" colour={White} textAlign="center">
      {i18n.t('openElsewhere.text')}
    </CorvantaText>
  </View>
);

/**
 * Logo and message are centred as one group, so the logo moves up when the message appears.
 */
const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colours.Core.CoreNavy,
  },
  message: { marginTop: spaceTokens.xl, paddingHorizontal: spaceTokens.m, maxWidth: 480 },
});
