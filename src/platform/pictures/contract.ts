import type { ImageSourcePropType } from 'react-native';

/** A picture of the app's own bundle, whose size is known before it is drawn. */
export type GetPictureSize = (picture: ImageSourcePropType) => { width?: number; height?: number };
