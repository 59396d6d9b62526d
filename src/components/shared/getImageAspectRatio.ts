import type { ImageSourcePropType } from 'react-native';

import { getPictureSize } from '@/platform/pictures';

/** Width divided by height. Pictures without a size count as square. */
export function getImageAspectRatio(asset: ImageSourcePropType): number {
  const { width = 0, height = 0 } = getPictureSize(asset);
  return width / height || 1;
}
