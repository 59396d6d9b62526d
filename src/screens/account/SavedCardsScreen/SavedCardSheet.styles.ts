import { StyleSheet } from 'react-native';

import { Colours, spaceTokens } from '@/components/shared/tokens';

export const styles = StyleSheet.create({
  content: {
    alignItems: 'center',
    gap: spaceTokens.m,
    paddingHorizontal: spaceTokens.m,
    paddingBottom: spaceTokens.l,
  },
  buttons: { alignSelf: 'stretch', gap: spaceTokens.s },
  details: { alignSelf: 'stretch' },
  detail: {
    flexDirection: 'row',
    // A value that doesn't fit beside its label stands below it, instead of in a narrow column.
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: spaceTokens.m,
    paddingVertical: spaceTokens.xs,
    borderBottomWidth: 1,
    borderColor: Colours.Greyscale.SilverGrey,
  },
  label: { flexShrink: 1 },
  value: { flexGrow: 1, flexShrink: 1 },
});
