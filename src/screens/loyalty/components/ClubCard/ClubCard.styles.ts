/*
 * Lays out the tier card: a band for the name and price, a divider with a marker on a line, and a
 * band for the benefits that takes up the remaining height. The left, center and right styles are
 * picked by the card's dividerAlignment.
 */
import { StyleSheet } from 'react-native';

import { spaceTokens } from '@/components/shared/tokens';

const { xxs, xs, s, m, l } = spaceTokens;

/**
 * The height of the divider row. It matches the 32 that ClubCard gives its icon, so the two need
 * changing together.
 */
const MARKER_SIZE = 32;
/**
 * Goes into the line's top offset, (32 - 3) / 2 = 14.5, which puts the line at half the marker's
 * height.
 */
const LINE_HEIGHT = 3;

export const styles = StyleSheet.create({
  card: { flexGrow: 1, alignItems: 'center', overflow: 'hidden', borderRadius: 8 },
  triangle: { position: 'absolute', top: 0, alignSelf: 'center' },
  band: { width: '100%', alignItems: 'center', gap: s, padding: m },
  tier: { flexDirection: 'row', alignItems: 'center', gap: xs, marginTop: xs },
  name: { flexShrink: 1 },
  pill: { paddingVertical: xs, paddingHorizontal: s, borderRadius: 16 },
  divider: { width: '100%', height: MARKER_SIZE, alignItems: 'center' },
  line: { position: 'absolute', top: (MARKER_SIZE - LINE_HEIGHT) / 2, height: LINE_HEIGHT },
  left: { left: 0, right: '50%' },
  center: { left: 0, right: 0 },
  right: { left: '50%', right: 0 },
  marker: { paddingHorizontal: xxs },
  benefitsBand: { flexGrow: 1 },
  benefits: { width: '100%', gap: xs, padding: s, borderRadius: 8 },
  benefit: { flexDirection: 'row', gap: xs },
  tick: { marginTop: 2 },
  benefitText: { flex: 1 },
  bonus: { marginTop: 'auto', paddingTop: l },
});
