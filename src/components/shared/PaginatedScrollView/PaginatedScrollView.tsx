import { Children, useState, type ReactNode } from 'react';
import {
  Animated,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';

import { PageDots } from './PageDots';
import { snappingItem, snappingList } from './snapping';

export type PaginatedScrollViewProps = {
  testID?: string;
  /** One entry for each page; only their number counts. */
  data: readonly unknown[];
  children?: ReactNode;
  /** The colour of the dots. */
  variant?: string;
  /** Shows the dots and lets the pages scroll. */
  showPagniation?: boolean;
  onScroll?: (offset: number) => void;
};

/** The part of the window that one page takes, so that the next one shows beside it. */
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
    // Pages are narrower than the window, which the dots count in: they run a little ahead instead.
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
  /** As a row it gives its page the whole height. */
  page: { flexDirection: 'row' },
});
