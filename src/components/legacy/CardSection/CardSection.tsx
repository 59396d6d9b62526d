import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

export type CardSectionProps = { styles?: StyleProp<ViewStyle>; children: ReactNode };

/** A row of a card. Its border has a colour only: `styles` gives the width. */
export function CardSection({ styles, children }: CardSectionProps) {
  return <View style={[own.section, styles]}>{children}</View>;
}

const own = StyleSheet.create({
  section: {
    flex: 1,
    flexDirection: 'row',
    justifyContent: 'flex-start',
    position: 'relative',
    borderColor: '#ddd',
  },
});
