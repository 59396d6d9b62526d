/*
 * Styles for the widget's column of notices and for the orange disruption box in it. The box's
 * text takes the free width, which keeps the arrow at the edge.
 */
import { StyleSheet } from 'react-native';

import { Colours, spaceTokens } from '@/components/shared/tokens';

const { xs, m } = spaceTokens;

export const styles = StyleSheet.create({
  subsetWidgetContainer: { gap: m, marginBottom: m },
  subsetDisruptionContainer: {
    flexDirection: 'row',
    gap: xs,
    padding: m,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colours.Messaging.WarningOrange,
    backgroundColor: Colours.Messaging.WarningOrangeLight,
  },
  subsetDisruptionTextContainer: { flex: 1 },
  /** Aligned with the title. */
  subsetDisruptionIcon: { marginTop: 4 },
  subsetDisruptionChevron: { alignSelf: 'center' },
});
