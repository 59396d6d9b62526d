import { StyleSheet } from 'react-native';

import { Colours, spaceTokens } from '@/components/shared/tokens';

const { xs, s, m } = spaceTokens;

export const styles = StyleSheet.create({
  SubsetAlertContainer: {
    flexDirection: 'row',
    gap: xs,
    padding: m,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colours.Messaging.InfoBlue,
    backgroundColor: Colours.Messaging.InfoBlueLight,
  },
  SubsetAlertInnerContainer: { flex: 1 },
  SubsetIcon: { marginTop: 4 },
  SubsetBody: { marginTop: s },
  ChevronIcon: { alignSelf: 'center' },
});
