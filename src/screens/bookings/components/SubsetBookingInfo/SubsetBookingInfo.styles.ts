/*
 * Styles for a blue bordered box with an icon, a text column and an optional arrow. The column's
 * flex of 1 takes the width between the two icons, so long texts wrap.
 */
import { StyleSheet } from 'react-native';

import { Colours, spaceTokens } from '@/components/shared/tokens';

const { xs, s, m } = spaceTokens;

export const styles = StyleSheet.create({
  subsetAlertContainer: {
    flexDirection: 'row',
    gap: xs,
    padding: m,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colours.Messaging.InfoBlue,
    backgroundColor: Colours.Messaging.InfoBlueLight,
  },
  subsetAlertInnerContainer: { flex: 1 },
  subsetIcon: { marginTop: 4 },
  subsetBody: { marginTop: s },
  chevronIcon: { alignSelf: 'center' },
});
