/*
 * Spacing of the upcoming list, applied after the shared list style so that it wins.
 */
import { StyleSheet } from 'react-native';

import { spaceTokens } from '@/components/shared/tokens';

export const styles = StyleSheet.create({
  list: { paddingTop: spaceTokens.m },
  enterReference: { alignItems: 'center', marginTop: spaceTokens.m },
});
