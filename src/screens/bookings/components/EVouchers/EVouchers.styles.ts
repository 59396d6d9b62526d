import { StyleSheet } from 'react-native';

import { spaceTokens } from '@/components/shared/tokens';

const { xs, m } = spaceTokens;

export const styles = StyleSheet.create({
  texts: { gap: m },
  icon: { alignSelf: 'center' },
  bulletPointContainer: { flexDirection: 'row', gap: xs },
  bulletPoint: { flex: 1 },
});
