import { StyleSheet, View } from 'react-native';

/** The smallest side that a finger finds without looking. */
const MINIMUM = 44;

/** Invisible ground around a small control; a press on it is a press on the control. */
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
