import { StyleSheet } from 'react-native';

import { spaceTokens } from '@/components/shared/tokens';

export const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spaceTokens.m,
    padding: spaceTokens.m,
    paddingBottom: spaceTokens.xl,
  },
  text: { textAlign: 'center' },
  button: { alignSelf: 'stretch', marginTop: spaceTokens.s },
});
