/*
 * Holds the layout of a direction: its header, its card, the trains inside and the link at the
 * bottom. Legs adds what depends on the data, namely the colours and the date's flexBasis.
 */
import { StyleSheet } from 'react-native';

import { borderRadiusToken, Colours, spaceTokens } from '@/components/shared/tokens';

const { CloudGrey } = Colours.Greyscale;
const { xxs, xs, m, l } = spaceTokens;

/**
 * The header wraps, so the badge drops to a second line once the date's basis, the gap and the
 * badge no longer fit side by side. The date then grows to fill its row. The card's coloured top
 * edge is as thick as its corner radius.
 */
export const styles = StyleSheet.create({
  direction: { marginBottom: l },
  header: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: xs,
    marginBottom: xs,
  },
  date: {
    flexGrow: 1,
    flexShrink: 1,

    flexDirection: 'row',
    alignItems: 'center',
    gap: xs,
  },
  dateText: { flexShrink: 1 },
  mirrored: { transform: [{ scaleX: -1 }] },
  badge: { paddingVertical: xxs, paddingHorizontal: xs, borderRadius: borderRadiusToken },
  card: {
    padding: m,
    borderWidth: 1,
    borderTopWidth: borderRadiusToken,
    borderRadius: borderRadiusToken,
    borderColor: CloudGrey,
  },
  divided: {
    paddingBottom: xs,
    marginBottom: xs,
    borderBottomWidth: 1,
    borderBottomColor: CloudGrey,
  },
  /** Beside the times. */
  arrow: { marginTop: xs },
  ends: { alignItems: 'flex-start', gap: m },
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: xs,
    width: '100%',
    paddingTop: m,
  },
});
