import type { StyleProp, ViewStyle } from 'react-native';

/** A vector animation in the format of its player: frames a second, first and last frame, size, layers. */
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

/** Covers its view and plays round after round; at rest it shows the first frame. */
export type VectorAnimationProps = {
  document: AnimationDocument;
  /** How long one round takes, whatever the document says itself. */
  roundMs: number;
  isPlaying: boolean;
  style?: StyleProp<ViewStyle>;
};
