import { StyleSheet, View } from 'react-native';

/** The minimum size of a touch target. */
const MINIMUM = 44;

/** Invisible space around a small control that reacts to presses too. */
export function TouchArea() {
  return <View style={styles.area} />;
}

const styles = StyleSheet.create({
  area: {
    position: 'absolute',
    top: '50%',
    left: '50%',
    width: '100%',
    height: '100%',
    minWidth: MINIMUM,
    minHeight: MINIMUM,
    transform: [{ translateX: '-50%' }, { translateY: '-50%' }],
  },
});
