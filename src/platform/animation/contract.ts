import type { StyleProp, ViewStyle } from 'react-native';

/**
 * A vector animation in the player's format: frames per second, first and last frame, size, layers.
 */
export type AnimationDocument = {
  v: string;
  fr: number;
  ip: number;
  op: number;
  w: number;
  h: number;
  nm?: string;
  ddd?: number;
  assets: unknown[];
  layers: unknown[];
};

/** Fills its view and plays in a loop. Shows the first frame while it isn't playing. */
export type VectorAnimationProps = {
  document: AnimationDocument;
  /** The duration of one loop, whatever the document says. */
  roundMs: number;
  isPlaying: boolean;
  style?: StyleProp<ViewStyle>;
};
