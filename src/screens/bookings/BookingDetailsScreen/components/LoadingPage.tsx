import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { CorvantaLoader } from '@/components/shared/CorvantaLoader';
import { HERO_IMAGE_HEIGHT } from '@/components/shared/HeroImageWithNavBar/constants';
import { NavBar } from '@/components/shared/HeroImageWithNavBar/NavBar';
import { i18n } from '@/localisation';

type LoadingPageProps = {
  /** Covers a booking that is being reloaded. */
  overlay?: boolean;
  /** Lets the traveller leave without waiting. */
  onBack: () => void;
};

export function LoadingPage({ overlay = false, onBack }: LoadingPageProps) {
  // The bar is transparent over a picture, and navy without one.
  const [scroll] = useState(() => new Animated.Value(overlay ? 0 : HERO_IMAGE_HEIGHT));
  return (
    <View style={overlay ? StyleSheet.absoluteFill : styles.page}>
      <CorvantaLoader overlay={overlay} />
      <NavBar title={i18n.t('common.yourBooking')} onPress={onBack} scroll={scroll} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
