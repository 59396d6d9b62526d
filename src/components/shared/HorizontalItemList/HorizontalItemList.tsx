/*
 * Lays out its children in slots of equal width, derived from the window, and stops the scrolling
 * at multiples of that width. The padding at both ends equals the space beside a centred slot, so
 * the first and last can be centred too. An effect scrolls to the initial item once after
 * mounting.
 */
import { Children, useEffect, useRef } from 'react';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { ScrollViewProps } from 'react-native';

import { snappingItem, snappingList } from '@/components/shared/PaginatedScrollView/snapping';
import { spaceTokens } from '@/components/shared/tokens';

export type HorizontalItemListProps = ScrollViewProps & {
  children: ReactNode;
  /** How much of the neighbouring items is visible. */
  showPreviousSize?: number;
  gap?: number;
  /** The initial scroll position. */
  initialIndex?: number;
};

/** A horizontal list of equally wide cards that snaps to the centred one. */
export function HorizontalItemList({
  children,
  showPreviousSize = spaceTokens.xl,
  gap = spaceTokens.m,
  initialIndex = 0,
  ...scrollView
}: HorizontalItemListProps) {
  const list = useRef<ScrollView>(null);
  const { width } = useWindowDimensions();
  const sideSpace = gap + showPreviousSize;
  // In a window of 390 with the default spaces, each side takes 48 and a slot 294. Scrolled by
  // 294, the second slot starts at 48 + 294 - 294 = 48, so it is centred.
  const itemWidth = width - 2 * sideSpace;
  // Keeps the value of the first render: later changes of `initialIndex` or the window don't
  // scroll the list.
  const firstOffset = useRef(itemWidth * initialIndex);

  useEffect(() => {
    if (firstOffset.current === 0) return undefined;
    // Waits a frame, so that there is laid out content to scroll to.
    const frame = requestAnimationFrame(() =>
      list.current?.scrollTo({ x: firstOffset.current, animated: false }),
    );
    return () => cancelAnimationFrame(frame);
  }, []);

  // Empty children such as `false` still get a slot and an offset. The caller's props come last
  // and win, so passing `contentContainerStyle` replaces the padding that centres the items.
  return (
    <ScrollView
      ref={list}
      horizontal
      showsHorizontalScrollIndicator={false}
      snapToOffsets={Children.map(children, (_, index) => index * itemWidth) ?? []}
      snapToStart={false}
      snapToEnd={false}
      snapToAlignment="center"
      decelerationRate="fast"
      {...snappingList}
      contentContainerStyle={[styles.items, { paddingHorizontal: sideSpace }]}
      {...scrollView}
    >
      {Children.map(children, item => (
        <View style={[snappingItem, { width: itemWidth, paddingHorizontal: gap / 2 }]}>{item}</View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ items: { alignItems: 'center' } });
