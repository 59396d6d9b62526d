/*
 * Draws a still header, the navigation bar with the translated home title below it, on blue. It
 * accepts the props of a scrolling header but reads none of them, so it doesn't follow the scroll
 * offset.
 */
import type { FC } from 'react';
import { StyleSheet, View } from 'react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import { i18n } from '@/localisation';

import { DashboardNav } from './DashboardNav';
import type { ScrollingHeaderProps } from './types';

/** For a traveller without a trip. */
export const PreBooking: FC<ScrollingHeaderProps> = () => (
  <View style={styles.header}>
    <DashboardNav />
    <CorvantaText role="heading" variant="BrandSemiHeadingL" colour={Colours.Greyscale.White}>
      {i18n.t('common.tabs.home')}
    </CorvantaText>
  </View>
);

const styles = StyleSheet.create({
  header: { gap: spaceTokens.l, padding: spaceTokens.m, backgroundColor: Colours.Core.CoreBlue },
});
