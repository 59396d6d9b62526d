import { Image, StyleSheet, View } from 'react-native';

import { Colours, spaceTokens } from '@/components/shared/tokens';

import { readPictureSize } from '../../rules/readPictureSize';

type BarcodeProps = { picture: string; label: string };

/** Scanners need a light margin around a code. Square pictures already include one. */
export function Barcode({ picture, label }: BarcodeProps) {
  const size = readPictureSize(picture);
  if (!size) return null;
  const isSquare = size.width === size.height;
  return (
    <View testID="barcodeHolder" style={[styles.barcodeHolder, !isSquare && styles.frame]}>
      <Image
        source={{ uri: `data:image/png;base64,${picture}` }}
        resizeMode="contain"
        accessible
        role="img"
        aria-label={label}
        style={[
          styles.barcodeImage,
          isSquare ? { height: size.height } : { aspectRatio: size.width / size.height },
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
  barcodeImage: { width: '100%' },
});
