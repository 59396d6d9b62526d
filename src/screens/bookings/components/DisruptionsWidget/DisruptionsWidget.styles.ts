/*
 * Holds the widget's spacing, and makes the option buttons fill a column that would otherwise
 * centre them at their own width.
 */
import { StyleSheet } from 'react-native';

import { spaceTokens } from '@/components/shared/tokens';

const { xs, s, m } = spaceTokens;

export const styles = StyleSheet.create({
  container: { gap: m },
  withMargin: { marginBottom: m },
  content: { gap: s, paddingTop: m },
  buttons: { alignItems: 'center', gap: s, marginTop: xs },
  optionCta: { width: '100%' },
  link: { marginTop: xs },
});
