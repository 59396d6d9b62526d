import { createContext, useRef } from 'react';
import type { ScrollView, ScrollViewProps, View } from 'react-native';

import { spaceTokens } from '@/components/shared/tokens';

/** Called by a barcode when it has its place on the page. */
export const BarcodePlaced = createContext<(barcode: View) => void>(() => {});

/**
 * Opens the page so far down that a scanner sees the whole barcode, also on small phones and with
 * large text. From then on only the traveller scrolls.
 */
export function useWholeBarcode() {
  const page = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  const heights = useRef({ page: 0, content: 0, untilBarcodeEnds: 0 });
  const isPlaced = useRef(false);

  const place = (known: Partial<typeof heights.current>) => {
    Object.assign(heights.current, known);
    const { untilBarcodeEnds, ...heightOf } = heights.current;
    // The page grows while it is drawn, and can't be scrolled any further than it is long.
    const isDrawn = heightOf.page && untilBarcodeEnds && heightOf.content >= untilBarcodeEnds;
    if (isPlaced.current || !isDrawn) return;
    isPlaced.current = true;
    const y = Math.max(untilBarcodeEnds - heightOf.page, 0);
    // Android scrolls before it draws, and then the page isn't that long yet.
    requestAnimationFrame(() => page.current?.scrollTo({ y, animated: false }));
  };

  const onBarcodePlaced = (barcode: View) => {
    if (!content.current) return;
    barcode.measureLayout(content.current, (_left, top, _width, height) =>
      place({ untilBarcodeEnds: top + height + spaceTokens.xs }),
    );
  };
  const scrolling = {
    ref: page,
    onLayout: ({ nativeEvent }) => place({ page: nativeEvent.layout.height }),
    onContentSizeChange: (_width, height) => place({ content: height }),
  } satisfies ScrollViewProps & { ref: typeof page };

  return { scrolling, content, onBarcodePlaced };
}
