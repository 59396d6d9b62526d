/*
 * Keeps a navigation bar in view above the header while the page scrolls. The layer is moved down
 * by as much as the page has moved up, so at an offset of 50 it sits 50 lower and seems not to
 * move. Its opacity reaches 0 at half the header's height.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { Animated } from 'react-native';

import { DashboardNav } from './DashboardNav';
import { MovingLayer } from './MovingLayer';

type StayingNavProps = { scrollY: Animated.Value; headerHeight: number; children?: ReactNode };

/** A bar over the picture. It stays in place and fades as the page scrolls. */
export const StayingNav = ({ scrollY, headerHeight, children }: StayingNavProps) => (
  <MovingLayer
    scrollY={scrollY}
    opacity={{ inputRange: [0, headerHeight / 2], outputRange: [1, 0] }}
    translateY={{ inputRange: [0, headerHeight], outputRange: [0, headerHeight] }}
    style={styles.bar}
  >
    <DashboardNav>{children}</DashboardNav>
  </MovingLayer>
);

const styles = StyleSheet.create({ bar: { position: 'absolute', top: 0, left: 0, right: 0 } });
