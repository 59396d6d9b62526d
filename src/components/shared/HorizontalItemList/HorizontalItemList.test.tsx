/*
 * Checks the width of the items and the offsets at which the list stops, for the default spaces
 * and with each of them set to 0.
 */
import { render, screen } from '@testing-library/react-native';
import { Dimensions, View } from 'react-native';

import { HorizontalItemList } from './HorizontalItemList';

const { width } = Dimensions.get('window');

// The defaults are 16 for the gap and 32 for the neighbours, and both count on two sides: 2 * (16
// + 32) = 96.
test.each([
  [{}, width - 96],
  [{ gap: 0 }, width - 64],
  [{ showPreviousSize: 0 }, width - 32],
])('%p leaves room for the neighbours, and stops at each item', (spaces, itemWidth) => {
  render(
    <HorizontalItemList {...spaces} testID="tiers">
      <View testID="first" />
      <View />
      <View />
    </HorizontalItemList>,
  );

  // Climbs from the child to the wrapper the list puts around it, which has the width.
  expect(screen.getByTestId('first').parent?.parent).toHaveStyle({ width: itemWidth });
  expect(screen.getByTestId('tiers').props.snapToOffsets).toEqual([0, itemWidth, 2 * itemWidth]);
});
