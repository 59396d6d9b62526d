import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { useIsTextLarge } from './useIsTextLarge';

type PairProps = {
  /** The two columns. */
  children: [ReactNode, ReactNode];
  /** An arrow from the first to the second. */
  arrow?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** Two columns, which stand below each other if the text is large. */
export function Pair({ children: [first, second], arrow, style }: PairProps) {
  const isTextLarge = useIsTextLarge();
  return (
    <View style={[styles.pair, style, isTextLarge && styles.stacked]}>
      <View style={!isTextLarge && styles.column}>{first}</View>
      {arrow && <View style={isTextLarge && styles.turned}>{arrow}</View>}
      <View style={!isTextLarge && styles.column}>{second}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  pair: { flexDirection: 'row', alignItems: 'center' },
  column: { flex: 1 },
  stacked: { flexDirection: 'column', alignItems: 'flex-start' },
  turned: { transform: [{ rotate: '90deg' }] },
});
