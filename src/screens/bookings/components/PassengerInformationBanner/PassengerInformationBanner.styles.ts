/*
 * Styles for both forms of the banner, the complete row and the incomplete box, and for the parts
 * inside the box.
 */
import { StyleSheet } from 'react-native';

import { Colours, spaceTokens } from '@/components/shared/tokens';

const { xs, s, m } = spaceTokens;

/**
 * insetInCard and acrossCard are laid over `incomplete`, and the later style wins: acrossCard
 * turns its radius of 8 into 0, while insetInCard keeps the 8 and adds margins.
 */
export const styles = StyleSheet.create({
  complete: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: xs,
    padding: s,
    borderRadius: 3,
    backgroundColor: Colours.Greyscale.MistGrey,
  },
  incomplete: {
    padding: m,
    borderRadius: 8,
    backgroundColor: Colours.Messaging.ErrorRedLight,
  },
  insetInCard: { marginHorizontal: m, marginBottom: m },
  acrossCard: { borderRadius: 0 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: xs },
  /** Aligned with the first line if the title wraps. */
  warning: { alignSelf: 'flex-start', marginTop: 4 },
  centred: { justifyContent: 'center' },
  title: { flex: 1 },
  description: { marginTop: xs },
  passengers: { gap: xs, paddingTop: s },
  passenger: { flexDirection: 'row', alignItems: 'center', gap: xs },
  button: { alignSelf: 'center', marginTop: s },
});
