/*
 * Draws a row of page dots whose width and opacity both follow one animated scroll value. The
 * parent owns that value and updates it, and the dots react without a state of their own.
 */
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';

import { spaceTokens } from '@/components/shared/tokens';

import { DOT_HEIGHT, EXPANDIND_DOT_WIDTH, INACTIVE_DOT_OPACITY } from './constants';

type PageDotsProps = {
  count: number;
  colour?: string;
  /** The scroll offset, with one window width per page. */
  position: Animated.Value;
};

/** One dot per page. A dot grows as its page comes into view. */
export function PageDots({ count, colour, position }: PageDotsProps) {
  const { width } = useWindowDimensions();

  // Reaches the large value on the page itself and the small one a page away on either side, where
  // it stays. With a window of 400, page 1 uses the places 0, 400 and 800, so at 200 a dot between
  // 8 and 24 is 16 wide.
  const grow = (page: number, small: number, large: number) =>
    position.interpolate({
      inputRange: [page - 1, page, page + 1].map(place => place * width),
      outputRange: [small, large, small],
      extrapolate: 'clamp',
    });

  // Hidden from screen readers, since the dots are only a visual cue.
  return (
    <View aria-hidden style={styles.row}>
      {Array.from({ length: count }, (_, page) => (
        <Animated.View
          key={page}
          style={[
            styles.dot,
            {
              backgroundColor: colour,
              width: grow(page, DOT_HEIGHT, EXPANDIND_DOT_WIDTH),
              opacity: grow(page, INACTIVE_DOT_OPACITY, 1),
            },
          ]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { height: spaceTokens.l, flexDirection: 'row', justifyContent: 'center' },
  dot: { height: DOT_HEIGHT, borderRadius: DOT_HEIGHT, marginHorizontal: spaceTokens.xxs },
});
