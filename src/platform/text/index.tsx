import { PixelRatio, useWindowDimensions } from 'react-native';

/** Texts that grow with the text size that the person has chosen for the phone. */
export { Text, Text as FittingText, TextInput } from 'react-native';

export const getFontScale = (): number => PixelRatio.getFontScale();

export const useFontScale = (): number => useWindowDimensions().fontScale;
