import { useWindowDimensions } from 'react-native';

import { useFontScale } from '@/platform/text';

/** The width of a phone, measured in its own text size, that is just enough for two columns. */
const NARROWEST = 270;

/** Whether the text is too large for two columns beside each other. */
export function useIsTextLarge(): boolean {
  const { width } = useWindowDimensions();
  return width / useFontScale() < NARROWEST;
}
