import type { StyleProp, ViewStyle } from 'react-native';

/** All pages below one another, as wide as the view. */
export type PdfViewProps = {
  /** Where the document lies, as `src/platform/documents` knows it. */
  path: string;
  /** The document is missing or can't be read. */
  onError: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};
