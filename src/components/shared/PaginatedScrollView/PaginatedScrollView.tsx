import { Children, useState } from 'react';
import type { ReactNode } from 'react';
import { Animated, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import { PageDots } from './PageDots';
import { snappingItem, snappingList } from './snapping';

export type PaginatedScrollViewProps = {
  testID?: string;
  /** One entry per page. Only the length matters. */
  data: readonly unknown[];
  children?: ReactNode;
  /** The colour of the dots. */
  variant?: string;
  /** Shows the dots and makes the pages scrollable. */
  showPagniation?: boolean;
  onScroll?: (offset: number) => void;
};

/** The share of the window's width that a page takes. The rest shows part of the next page. */
const PAGE_SHARE = 0.9;

export function PaginatedScrollView({
  testID,
  data,
  children,
  variant,
  showPagniation = false,
  onScroll,
}: PaginatedScrollViewProps) {
  const { width } = useWindowDimensions();
  const [position] = useState(() => new Animated.Value(0));

  const followPages = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const offset = nativeEvent.contentOffset.x;
    // The dots count in window widths, but pages are narrower, so the dots run slightly ahead.
    position.setValue(offset + offset / data.length);
    onScroll?.(offset);
  };

  return (
    <View testID={testID && `carousel-${testID}`} style={styles.place}>
      {showPagniation && (
        <View testID="expanding-dot">
          <PageDots count={data.length} colour={variant} position={position} />
        </View>
      )}
      <ScrollView
        testID={testID && 'horizontal-scrollview'}
        horizontal
        scrollEnabled={showPagniation}
        showsHorizontalScrollIndicator={false}
        snapToInterval={width * PAGE_SHARE}
        snapToAlignment="center"
        decelerationRate="normal"
        scrollEventThrottle={50}
        onScroll={followPages}
        {...(showPagniation && snappingList)}
      >
        {Children.map(children, page => (
          <View style={[styles.page, snappingItem]}>{page}</View>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { flex: 1 },
  /** A row makes the page as high as the list. */
  page: { flexDirection: 'row' },
});
