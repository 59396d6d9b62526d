/*
 * Sample carousels with one and with three tickets. One helper draws both and derives the page
 * width and the dots from the number of names.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';
import type { Specimens } from '@/components/shared/StatesPage/specimens';
import { Colours, spaceTokens } from '@/components/shared/tokens';

import { PaginatedScrollView } from './PaginatedScrollView';

/**
 * The carousel fills its parent, so the place around it needs a height of its own.
 */
const styles = StyleSheet.create({
  place: { height: 160 },
  page: { padding: spaceTokens.xs },
  ticket: { flex: 1, padding: spaceTokens.m, backgroundColor: Colours.Shades.TintBlue20 },
});

function Tickets({ names }: { names: string[] }) {
  const { width } = useWindowDimensions();
  // A single ticket fills the window and neither scrolls nor has dots. Several take 0.9 of the
  // width, which must match the carousel's snap distance, or the pages would stop off their
  // places.
  const hasMany = names.length > 1;
  return (
    <View style={styles.place}>
      <PaginatedScrollView
        testID="tickets"
        data={names}
        variant={Colours.Core.CoreNavy}
        showPagniation={hasMany}
      >
        {names.map(name => (
          <View key={name} style={[styles.page, { width: hasMany ? width * 0.9 : width }]}>
            <View style={styles.ticket}>
              <CorvantaText>{name}</CorvantaText>
            </View>
          </View>
        ))}
      </PaginatedScrollView>
    </View>
  );
}

export const specimens: Specimens = {
  'one page': { isWide: true, Draw: () => <Tickets names={['Ada']} /> },
  'three pages': { isWide: true, Draw: () => <Tickets names={['Ada', 'Ben', 'Cleo']} /> },
};
