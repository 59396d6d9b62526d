/*
 * Shows a stored document in the native viewer, with the remaining props, such as `onError`,
 * passed straight on.
 */
import PhonePdfView from 'react-native-pdf-renderer';

import { findDocument } from '../documents';
import type { PdfViewProps } from './contract';

const GAP_BETWEEN_PAGES = 8;

export function PdfView({ path, ...view }: PdfViewProps) {
  return (
    <PhonePdfView
      {...view}
      source={findDocument(path).uri}
      distanceBetweenPages={GAP_BETWEEN_PAGES}
    />
  );
}
