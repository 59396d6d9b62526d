/*
 * Draws a base64 PNG at its own proportions and reports the view that holds it. The size is read
 * from the picture's header, so the layout is known before the image is decoded. After each layout
 * the holder goes to the function provided by the `BarcodePlaced` context.
 */
import { use, useRef } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { Colours, spaceTokens } from '@/components/shared/tokens';

import { readPictureSize } from '../../rules/readPictureSize';
import { BarcodePlaced } from '../../useWholeBarcode';

type BarcodeProps = { picture: string; label: string };

/**
 * Scanners need a light margin around a code. Square pictures already include one. Neither may turn
 * dark where an iPhone inverts its colours.
 */
export function Barcode({ picture, label }: BarcodeProps) {
  const holder = useRef<View>(null);
  const onPlaced = use(BarcodePlaced);
  const size = readPictureSize(picture);
  // A damaged picture leaves no holder, so nothing is reported either.
  if (!size) return null;
  // A square picture is never laid out higher than its own pixel height. Others get the frame and
  // fill the width: 600 by 150 pixels in 320 units becomes 80 high.
  const isSquare = size.width === size.height;
  return (
    <View
      ref={holder}
      testID="barcodeHolder"
      accessibilityIgnoresInvertColors
      onLayout={() => holder.current && onPlaced(holder.current)}
      style={[styles.barcodeHolder, !isSquare && styles.frame]}
    >
      <Image
        source={{ uri: `data:image/png;base64,${picture}` }}
        resizeMode="contain"
        accessible
        role="img"
        aria-label={label}
        style={[
          styles.barcodeImage,
          { aspectRatio: size.width / size.height },
          isSquare && { maxHeight: size.height },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  barcodeHolder: {
    overflow: 'hidden',
    borderRadius: spaceTokens.xs,
    backgroundColor: Colours.Greyscale.White,
  },
  frame: { padding: 6 },
  barcodeImage: { width: '100%', alignSelf: 'center' },
});
