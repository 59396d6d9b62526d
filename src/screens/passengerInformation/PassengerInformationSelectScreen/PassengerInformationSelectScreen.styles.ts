/*
 * Padding and gaps for the scrolling content of the passenger selection page.
 */
import { StyleSheet } from 'react-native';

import { spaceTokens } from '@/components/shared/tokens';

export const styles = StyleSheet.create({
  page: { padding: spaceTokens.m, paddingBottom: spaceTokens.xl, gap: spaceTokens.l },
});
