/*
 * Holds the styles shared by the receipt screen and its parts: a card on a grey page, with a
 * coloured header, a body of spaced blocks and a footer. The text styles are separate from the
 * layout, so that components can combine them in an array.
 */
import { StyleSheet } from 'react-native';

import {
  BORDER_COLOUR_TABLE,
  FONT_PRIMARY_MEDIUM,
  FONT_SIZE_LARGE,
  FONT_SIZE_SMALL,
} from '@/components/legacy/theme';
import { Colours, spaceTokens } from '@/components/shared/tokens';

const { xxs, xs, s, m, l } = spaceTokens;

/**
 * The card hides its overflow, or the header's background would stick out of the rounded corners.
 * Each transaction has a line above it and the list has one below, so no line is drawn twice
 * between two payments.
 */
export const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colours.Greyscale.MistGrey },
  content: { padding: m },
  card: { borderRadius: xs, overflow: 'hidden', backgroundColor: Colours.Greyscale.White },
  header: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: s,
    padding: m,
    backgroundColor: Colours.Messaging.InfoBlueLight,
  },
  body: { gap: l, paddingVertical: l, paddingHorizontal: m },
  journey: { gap: xxs },
  route: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    columnGap: xs,
    marginBottom: xs,
  },
  origin: { flexDirection: 'row', alignItems: 'center', gap: xs },
  heading: { marginBottom: s },
  transactions: { borderBottomWidth: 1, borderColor: BORDER_COLOUR_TABLE },
  separator: { borderTopWidth: 1, borderColor: BORDER_COLOUR_TABLE },
  transaction: { gap: xxs, paddingVertical: s },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: s },
  total: { marginTop: m, textAlign: 'right' },
  footer: { gap: xxs, paddingHorizontal: m, paddingBottom: l },

  /** Beside a figure, which stays whole. */
  label: { flexShrink: 1 },
  medium: { fontFamily: FONT_PRIMARY_MEDIUM },
  large: { fontSize: FONT_SIZE_LARGE },
  small: { fontSize: FONT_SIZE_SMALL },
  /** Digits of equal width, so that the amounts stand in one column. */
  figures: { fontVariant: ['tabular-nums'] },
});
