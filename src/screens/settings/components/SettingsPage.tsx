import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { spaceTokens } from '@/components/shared/tokens';

/** The page that the settings have in common: a heading, a short text, and what can be done. */
export const SettingsPage = ({ children }: { children: ReactNode }) => (
  <ScrollView contentContainerStyle={styles.content}>{children}</ScrollView>
);

const styles = StyleSheet.create({
  content: {
    gap: spaceTokens.m,
    paddingHorizontal: spaceTokens.m,
    paddingTop: spaceTokens.l,
    paddingBottom: spaceTokens.xl,
  },
});
