import { StyleSheet } from 'react-native';

import { spaceTokens } from '@/components/shared/tokens';

const { xs, s, m } = spaceTokens;

export const styles = StyleSheet.create({
  Container: { gap: m },
  withMargin: { marginBottom: m },
  Content: { gap: s, paddingTop: m },
  BulletPointContainer: { flexDirection: 'row', gap: xs },
  BulletPoint: { flex: 1 },
  Buttons: { alignItems: 'center', gap: s, marginTop: xs },
  OptionCta: { width: '100%' },
  Link: { marginTop: xs },
});
