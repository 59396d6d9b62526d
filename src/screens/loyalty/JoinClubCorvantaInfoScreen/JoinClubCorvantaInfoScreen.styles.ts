/*
 * Lets the page fill the screen and gives the button's bar its height.
 */
import { StyleSheet } from 'react-native';

import { Colours } from '@/components/shared/tokens';

export const styles = StyleSheet.create({
  page: { flex: 1 },
  bar: {
    height: 80,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colours.Greyscale.White,
  },
});
