/*
 * Styles for StatusPanel and Gauge, where the caption is positioned over the arc.
 */
import { StyleSheet } from 'react-native';

import { Colours, spaceTokens } from '@/components/shared/tokens';

const { xxs, xs, m, l } = spaceTokens;

/**
 * Both caption modifiers set top, and the later one in Gauge's list wins. The ends are 50 wide in
 * a row of 248, so their centres are 198 apart, which is twice the arc's radius of 99.
 */
export const styles = StyleSheet.create({
  panel: { padding: m, backgroundColor: Colours.Greyscale.White },
  renewal: { flexDirection: 'row', justifyContent: 'center', alignItems: 'flex-start' },
  renewalIcon: { marginTop: xxs },
  renewalText: { flexShrink: 1, marginLeft: xs, marginRight: xxs },
  gauge: { alignItems: 'center', justifyContent: 'center', marginVertical: m },
  followingGauge: {
    paddingTop: l,
    borderTopWidth: 1,
    borderTopColor: Colours.Greyscale.CloudGrey,
  },
  caption: { position: 'absolute', top: 48, left: 0, width: '100%', alignItems: 'center' },
  completeCaption: { top: 32 },
  followingCaption: { top: 72 },
  tier: { width: '40%' },
  // Centres each number below the end of the arc.
  ends: { flexDirection: 'row', justifyContent: 'space-between', width: 248 },
  end: { width: 50 },
});
