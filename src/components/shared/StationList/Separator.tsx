import { StyleSheet, View } from 'react-native';

import { Colours, spaceTokens } from '@/components/shared/tokens';

const styles = StyleSheet.create({
  line: {
    height: 1,
    marginHorizontal: spaceTokens.m,
    backgroundColor: Colours.Greyscale.CloudGrey,
  },
});

const line = <View style={styles.line} />;

/** Always the same element, so that React draws each line only once. */
export const Separator = () => line;
