/*
 * Shows the pictograms in wrapping sheets, grouped by the ending of their names and drawn at
 * different sizes and on different grounds. A new entry in PICTOGRAMS_LIST appears here without
 * further work.
 */
import { StyleSheet, View } from 'react-native';

import type { Specimens } from '@/components/shared/StatesPage/specimens';
import { Colours, spaceTokens } from '@/components/shared/tokens';

import { Pictogram } from './Pictogram';
import { PICTOGRAMS_LIST } from './pictograms';
import type { PictogramName } from './pictograms';

const names = Object.keys(PICTOGRAMS_LIST) as PictogramName[];

/**
 * Returns a component, not an element, because Draw expects something to render. The case of the
 * ending matters: 'Dark' matches seatDark but not a name ending in 'dark'.
 */
const all = (form: 'Dark' | 'Light', size: number) => () => (
  <View style={styles.sheet}>
    {names
      .filter(name => name.endsWith(form))
      .map(name => (
        <Pictogram key={name} icon={name} size={size} />
      ))}
  </View>
);

export const specimens: Specimens = {
  dark: { Draw: all('Dark', 64) },
  'dark, small': { Draw: all('Dark', 32) },
  'light on blue': { Draw: all('Light', 64), ground: Colours.Core.CoreBlue },
  'light on navy': { Draw: all('Light', 64), ground: Colours.Core.CoreNavy },
  'light on white': { Draw: all('Light', 64) },
};

const styles = StyleSheet.create({
  sheet: { flexDirection: 'row', flexWrap: 'wrap', gap: spaceTokens.m },
});
