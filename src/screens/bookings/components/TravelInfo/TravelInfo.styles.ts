import { StyleSheet } from 'react-native';

import { Colours, spaceTokens } from '@/components/shared/tokens';

const { s, m, l, xl } = spaceTokens;

export const styles = StyleSheet.create({
  withMargin: { marginBottom: m },
  ScrollView: { flex: 1, backgroundColor: Colours.Core.CoreCream },
  TitleBlock: {
    alignItems: 'center',
    paddingHorizontal: m,
    paddingBottom: l,
    backgroundColor: Colours.Greyscale.White,
  },
  Title: { marginTop: m },
  Content: { gap: s, paddingTop: l, paddingHorizontal: m, paddingBottom: xl + l },
  CentredItem: { alignItems: 'center' },
  Row: { flexDirection: 'row', gap: m },
  TravelClass: { flex: 1 },
  Divider: { height: 1, marginVertical: xl - s, backgroundColor: Colours.Opacities.BlackOpacity10 },
});
