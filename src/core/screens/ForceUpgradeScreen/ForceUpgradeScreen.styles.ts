import { StyleSheet } from 'react-native';

import { Colours, spaceTokens } from '@/components/shared/tokens';

const TEXT_WIDTH = 500;

export const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colours.Core.CoreBlue },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spaceTokens.l,
    paddingHorizontal: spaceTokens.m,
    paddingVertical: spaceTokens.xl,
    overflow: 'hidden',
  },
  text: { maxWidth: TEXT_WIDTH, textAlign: 'center' },
  notice: { width: '100%', maxWidth: TEXT_WIDTH, alignItems: 'center', gap: spaceTokens.l },
  button: { alignSelf: 'stretch' },
});
