/*
 * Spacing, centring and a thin grey dividing line for the search form, taken from the shared
 * tokens except for the line's height of 1.
 */
import { StyleSheet } from 'react-native';

import { Colours, spaceTokens } from '@/components/shared/tokens';

export const styles = StyleSheet.create({
  page: { paddingVertical: spaceTokens.xl, paddingHorizontal: spaceTokens.m },
  serverError: { marginBottom: spaceTokens.l },
  pictogram: { alignItems: 'center', marginBottom: spaceTokens.m },
  heading: { marginBottom: spaceTokens.l },
  centred: { textAlign: 'center' },
  border: {
    height: 1,
    marginBottom: spaceTokens.l,
    backgroundColor: Colours.Greyscale.SilverGrey,
  },
});
