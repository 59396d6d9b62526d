/*
 * Shows the loader as a page, as a veil over other content and in another colour. Each specimen
 * puts it into a parent of fixed height, because the loader has no height of its own to show.
 */
import { StyleSheet, View } from 'react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';
import type { Specimens } from '@/components/shared/StatesPage/specimens';
import { Colours } from '@/components/shared/tokens';

import { CorvantaLoader } from './CorvantaLoader';

/**
 * The page fills this height with `flex: 1`, the veil with `height: '100%'`.
 */
const styles = StyleSheet.create({ parent: { height: 240 } });

export const specimens: Specimens = {
  'in place of a screen': {
    isWide: true,
    Draw: () => (
      <View style={styles.parent}>
        <CorvantaLoader />
      </View>
    ),
  },
  'over a screen': {
    isWide: true,
    // The loader comes last, so that it is painted over the text. The text is hidden from screen
    // readers, as content under a veil can't be used.
    Draw: () => (
      <View style={styles.parent}>
        <View aria-hidden>
          <CorvantaText variant="FunctionalHeadingM">Your booking</CorvantaText>
        </View>
        <CorvantaLoader overlay />
      </View>
    ),
  },
  'in another colour': {
    isWide: true,
    Draw: () => (
      <View style={styles.parent}>
        <CorvantaLoader backgroundColor={Colours.Greyscale.MistGrey} />
      </View>
    ),
  },
};
