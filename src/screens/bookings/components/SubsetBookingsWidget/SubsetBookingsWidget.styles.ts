import { StyleSheet } from 'react-native';

import { Colours, spaceTokens } from '@/components/shared/tokens';

const { xs, m } = spaceTokens;

export const styles = StyleSheet.create({
  SubsetWidgetContainer: { gap: m, marginBottom: m },
  SubsetDisruptionContainer: {
    flexDirection: 'row',
    gap: xs,
    padding: m,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colours.Messaging.WarningOrange,
    backgroundColor: Colours.Messaging.WarningOrangeLight,
  },
  SubsetDisruptionTextContainer: { flex: 1 },
  /** On the line of the title. */
  SubsetDisruptionIcon: { marginTop: 4 },
  SubsetDisruptionChevron: { alignSelf: 'center' },
});
