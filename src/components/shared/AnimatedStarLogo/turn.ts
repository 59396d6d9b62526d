import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export const TURN_MS = 1400;

/** Gives its content half a turn, after which the star looks the same: it repeats without a jump. */
export type TurningProps = {
  /** Keeps turning instead of turning once. */
  loop: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};
