import { StyleSheet } from 'react-native';

import { FontFiles } from '@/assets/fonts/families';
import { borderRadiusToken, spaceTokens } from '@/components/shared/tokens';

export const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: borderRadiusToken,
  },
  /** Leaves more room for large text. */
  full: { paddingHorizontal: spaceTokens.xs },
  iconOnly: { alignSelf: 'center' },
  /** Lets a long label wrap next to its icons instead of pushing them out. */
  label: { flexShrink: 1, fontFamily: FontFiles.ABCSocialBold, textAlign: 'center' },
});

export const sizes = {
  sm: {
    box: { paddingVertical: spaceTokens.xxs, paddingHorizontal: spaceTokens.s },
    label: { fontSize: 14, lineHeight: 18 },
  },
  lg: {
    box: { paddingVertical: spaceTokens.s, paddingHorizontal: spaceTokens.m },
    label: { fontSize: 16, lineHeight: 20 },
  },
};
