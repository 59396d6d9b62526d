import { StyleSheet } from 'react-native';

import { Colours, spaceTokens } from '@/components/shared/tokens';

export const styles = StyleSheet.create({
  page: { paddingVertical: spaceTokens.xl, paddingHorizontal: spaceTokens.m },
  ServerError: { marginBottom: spaceTokens.l },
  Pictogram: { alignItems: 'center', marginBottom: spaceTokens.m },
  Heading: { marginBottom: spaceTokens.l },
  centred: { textAlign: 'center' },
  Border: {
    height: 1,
    marginBottom: spaceTokens.l,
    backgroundColor: Colours.Greyscale.SilverGrey,
  },
});
