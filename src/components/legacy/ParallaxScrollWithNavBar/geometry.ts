import type { ImageSourcePropType } from 'react-native';

import { isIphoneXorAbove } from '@/components/shared/device';
import { isAndroid } from '@/config/device';

export type HeaderConfig = {
  backChevrons: { whiteChevron: ImageSourcePropType; blackChevron?: ImageSourcePropType };
  statusBarHeight?: number;
  /** The bar becomes opaque between an offset of 60 and half the difference of its heights. */
  navigationBar: { minHeight: number; maxHeight: number; textMargin: number };
};

export const HERO_HEIGHT = 280;

type Geometry = {
  /** The top inset of an iPhone's scroll view. */
  topInset: number;
  contentTop: number;
  collapsedHeight: number;
  /** The offset at which the pull animation starts. */
  pullStart: number;
};

const android: Geometry = {
  topInset: 0,
  contentTop: 250,
  collapsedHeight: 100,
  pullStart: 0,
};

const iPhone: Geometry = {
  topInset: HERO_HEIGHT,
  contentTop: -40,
  collapsedHeight: 50,
  pullStart: -20,
};

const notchedIPhone: Geometry = {
  ...iPhone,
  contentTop: -84,
  collapsedHeight: 84,
  pullStart: -40,
};

function findGeometry(): Geometry {
  if (isAndroid) return android;
  return isIphoneXorAbove() ? notchedIPhone : iPhone;
}

export const geometry = findGeometry();
