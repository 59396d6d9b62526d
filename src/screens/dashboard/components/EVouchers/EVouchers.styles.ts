/*
 * Lays out an action sheet with scrolling content, a centred icon and bullet rows whose flexible
 * part takes the width left over.
 */
import { StyleSheet } from 'react-native';

import { spaceTokens } from '@/components/shared/tokens';

const { xs, m, l, xl } = spaceTokens;

export const styles = StyleSheet.create({
  ActionSheetContainer: { flex: 1, paddingTop: m, paddingHorizontal: m, paddingBottom: xl },
  ActionSheetScrollView: { marginBottom: l },
  Texts: { gap: m },
  Icon: { alignSelf: 'center' },
  BulletPointContainer: { flexDirection: 'row', gap: xs },
  BulletPoint: { flex: 1 },
});
