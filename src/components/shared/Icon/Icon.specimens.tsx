/*
 * Draws every icon of the list on one sheet, at three sizes and in three colours. A new icon shows
 * up here by itself, since the names are read from `ICONS_LIST`.
 */
import { StyleSheet, View } from 'react-native';

import type { Specimens } from '@/components/shared/StatesPage/specimens';
import { Colours, spaceTokens } from '@/components/shared/tokens';

import { Icon } from './Icon';
import { ICONS_LIST } from './icons';

/**
 * `Object.keys` is typed as plain strings, so the names have to be cast back.
 */
const names = Object.keys(ICONS_LIST) as (keyof typeof ICONS_LIST)[];

/**
 * Returns a component and renders nothing yet, which is why `styles` can be declared further down.
 */
const allAt = (size: number, colour: string) => () => (
  <View style={styles.sheet}>
    {names.map(name => (
      <Icon key={name} icon={name} width={size} height={size} color={colour} />
    ))}
  </View>
);

export const specimens: Specimens = {
  'at 16': { Draw: allAt(16, Colours.Greyscale.Charcoal) },
  'at 24': { Draw: allAt(24, Colours.Core.CoreNavy) },
  'at 32 on navy': { Draw: allAt(32, Colours.Greyscale.White), ground: Colours.Core.CoreNavy },
};

const styles = StyleSheet.create({
  sheet: { flexDirection: 'row', flexWrap: 'wrap', gap: spaceTokens.s },
});
