import type { ImageSourcePropType } from 'react-native';

/** A picture from the app's bundle. Its size is known before it is drawn. */
export type GetPictureSize = (picture: ImageSourcePropType) => { width?: number; height?: number };
