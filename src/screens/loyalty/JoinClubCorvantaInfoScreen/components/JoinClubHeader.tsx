/*
 * Draws the top of the join page as a centred column: a heading, the club's banner image and a
 * line of text beneath it. It holds no state, and both texts are looked up when it renders.
 */
import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import clubCorvanta from '@/assets/clubCorvanta/clubCorvanta.png';
import { LegacyCorvantaText } from '@/components/legacy';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import { i18n } from '@/localisation';

/**
 * The top padding is the larger of the two values, not their sum, so a phone without a top inset
 * still keeps the xs gap.
 */
export const JoinClubHeader = () => (
  <View style={[styles.header, { paddingTop: Math.max(useSafeAreaInsets().top, spaceTokens.xs) }]}>
    <LegacyCorvantaText testID="clubCorvantaHeaderText" style={styles.text}>
      {i18n.t('club.label.join')}
    </LegacyCorvantaText>
    <Image testID="clubCorvantaHeaderBanner" source={clubCorvanta} />
    <LegacyCorvantaText testID="clubCorvantHeaderSubText" style={styles.text}>
      {i18n.t('club.label.rewardingTravel')}
    </LegacyCorvantaText>
  </View>
);

const styles = StyleSheet.create({
  /** Stays in the sky, above the train. */
  header: { flex: 1, alignItems: 'center' },
  text: { fontSize: 18, color: Colours.Greyscale.White },
});
