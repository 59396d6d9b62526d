import { StyleSheet } from 'react-native';

import { spaceTokens } from '@/components/shared/tokens';

const { xs, m } = spaceTokens;

export const styles = StyleSheet.create({
  Texts: { gap: m },
  Icon: { alignSelf: 'center' },
  BulletPointContainer: { flexDirection: 'row', gap: xs },
  BulletPoint: { flex: 1 },
});
