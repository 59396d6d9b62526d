/*
 * Spaces the sheet's contents evenly and centres its icon.
 */
import { StyleSheet } from 'react-native';

import { spaceTokens } from '@/components/shared/tokens';

export const styles = StyleSheet.create({
  texts: { gap: spaceTokens.m },
  icon: { alignSelf: 'center' },
});
