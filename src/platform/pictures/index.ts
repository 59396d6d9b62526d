/*
 * Looks up a bundled picture's size through React Native's asset registry, without drawing it.
 */
import { Image } from 'react-native';
import type { ImageRequireSource } from 'react-native';

import type { GetPictureSize } from './contract';

export const getPictureSize: GetPictureSize = picture =>
  Image.resolveAssetSource(picture as ImageRequireSource);
