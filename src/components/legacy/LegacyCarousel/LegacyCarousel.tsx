/*
 * Shows its children as the pages of a horizontal pager, with a row of dots that marks the current
 * one. Layout gives the width of a page, and the scroll offset divided by it gives the page
 * number. A change of page recolours the dots and is reported to the parent.
 */
import { Children, useState } from 'react';
import type { ReactNode, Ref } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollViewProps } from 'react-native';

import { COLOUR_TERTIARY, TEXT_COLOUR_SECONDARY } from '@/components/legacy/theme';

/** All other props are passed to the pager. */
type LegacyCarouselProps = Omit<ScrollViewProps, 'children'> & {
  onIndexChanged: (index: number) => void;
  /** One per page. */
  children: ReactNode;
  activeDotColor?: string;
  dotColor?: string;
  /** Receives the pager, so that the parent can change the page. */
  reference?: Ref<ScrollView>;
};

export function LegacyCarousel({
  onIndexChanged,
  children,
  activeDotColor = COLOUR_TERTIARY,
  dotColor = TEXT_COLOUR_SECONDARY,
  reference,
  onScroll,
  ...pager
}: LegacyCarouselProps) {
  // The pages have no width until the first layout sets it.
  const [width, setWidth] = useState(0);
  const [index, setIndex] = useState(0);

  const followPages = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    // The caller's handler is kept out of the spread below, where it would replace this one. It
    // gets each event, whether or not the page changes.
    onScroll?.(event);
    // Rounding changes the page half-way: with a width of 400, an offset of 190 gives 0 and 210
    // gives 1.
    const page = Math.round(event.nativeEvent.contentOffset.x / width);
    // A width of 0 makes the division NaN or infinite, which must not become the index.
    if (page === index || !width) return;
    setIndex(page);
    onIndexChanged(page);
  };

  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <ScrollView
        ref={reference}
        horizontal
        tabIndex={0}
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={followPages}
        style={styles.pager}
        {...pager}
      >
        {Children.map(children, page => (
          <View style={{ width }}>{page}</View>
        ))}
      </ScrollView>
      <View style={styles.dots}>
        {Children.map(children, (_, page) => (
          <View
            style={[styles.dot, { backgroundColor: page === index ? activeDotColor : dotColor }]}
          />
        ))}
      </View>
    </View>
  );
}

/**
 * The lower edge of the dots sits at 95% of the carousel's height, so they appear at its top.
 */
const styles = StyleSheet.create({
  pager: { overflow: 'visible' },
  dots: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: '95%',
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 6,
  },
  dot: { width: 8, height: 8, borderRadius: 4 },
});
