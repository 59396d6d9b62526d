import type { ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { DashboardNav } from './DashboardNav';

type StayingNavProps = { scrollY: Animated.Value; headerHeight: number; children?: ReactNode };

/** A bar over the picture. It stays in place and fades as the page scrolls. */
export const StayingNav = ({ scrollY, headerHeight, children }: StayingNavProps) => (
  <Animated.View
    style={[
      styles.bar,
      {
        opacity: scrollY.interpolate({
          inputRange: [0, headerHeight / 2],
          outputRange: [1, 0],
          extrapolate: 'clamp',
        }),
        transform: [
          {
            translateY: scrollY.interpolate({
              inputRange: [0, headerHeight],
              outputRange: [0, headerHeight],
              extrapolate: 'clamp',
            }),
          },
        ],
      },
    ]}
  >
    <DashboardNav>{children}</DashboardNav>
  </Animated.View>
);

const styles = StyleSheet.create({ bar: { position: 'absolute', top: 0, left: 0, right: 0 } });
