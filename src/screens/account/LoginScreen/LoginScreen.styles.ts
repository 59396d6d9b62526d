/*
 * Styles the login form; the growing gap pushes what follows it to the bottom of a tall page.
 */
import { StyleSheet } from 'react-native';

import { spaceTokens } from '@/components/shared/tokens';

export const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  form: { paddingHorizontal: spaceTokens.m, paddingTop: spaceTokens.l },
  forgotten: { alignSelf: 'center', marginTop: spaceTokens.l },
  gap: { flexGrow: 1, minHeight: spaceTokens.m },
});
