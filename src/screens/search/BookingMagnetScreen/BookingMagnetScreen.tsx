/*
 * Lays out the tab with the search form: a heading, the form and the reward banner, scrolling over
 * a picture that stays still. Opening it counts as a view of the booking screen. The form keeps
 * its own state, so nothing is passed to it from here.
 */
import { ImageBackground, ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { BOOK_SCREEN, useTrackScreenView } from '@/analytics';
import sparkBackground from '@/assets/sparkbg.png';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { RewardBannerButton } from '@/components/shared/RewardBannerButton';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import type { ScreenComponent } from '@/core/navigation/navigator';
import { getTabConfig } from '@/core/navigation/tabs';
import { i18n } from '@/localisation';
import { BookingMagnet } from '@/screens/search/components/BookingMagnet/BookingMagnet';

export const BookingMagnetScreen: ScreenComponent<'BookingMagnetScreen'> = () => {
  useTrackScreenView(BOOK_SCREEN);

  // The picture is outside the scroll view, so it fills the screen however long the form gets.
  // With the top bar hidden, the safe area keeps the heading clear of the status bar.
  return (
    <ImageBackground
      source={sparkBackground}
      resizeMode="cover"
      style={styles.page}
      imageStyle={styles.picture}
    >
      <ScrollView>
        <SafeAreaView edges={['top', 'left', 'right']} style={styles.content}>
          <CorvantaText
            role="heading"
            variant="FunctionalHeadingS"
            colour={Colours.Greyscale.White}
            textAlign="center"
            margin={0}
          >
            {i18n.t('bookingMagnetScreen.title.screen')}
          </CorvantaText>
          <BookingMagnet />
          <RewardBannerButton />
        </SafeAreaView>
      </ScrollView>
    </ImageBackground>
  );
};

// A function, so the tab's settings are fetched when the options are asked for and not when the
// module loads.
BookingMagnetScreen.options = () => ({
  topBar: { visible: false },
  bottomTab: getTabConfig().bookingMagnetVireo,
  layout: { background: Colours.Core.CoreBlue },
});

const styles = StyleSheet.create({
  page: { flex: 1 },
  /** Browsers would otherwise show it in its own size. */
  picture: { width: '100%', height: '100%' },
  content: { gap: spaceTokens.m, padding: spaceTokens.m },
});
