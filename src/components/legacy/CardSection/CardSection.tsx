import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { fill } from '@/components/legacy/fill';

export type CardSectionProps = { styles?: StyleProp<ViewStyle>; children: ReactNode };

/** A row of a card. It sets only the colour of its border; pass the width in `styles`. */
export function CardSection({ styles, children }: CardSectionProps) {
  return <View style={[own.section, styles]}>{children}</View>;
}

const own = StyleSheet.create({
  section: {
    ...fill,
    flexDirection: 'row',
    justifyContent: 'flex-start',
    position: 'relative',
    borderColor: '#ddd',
  },
});
