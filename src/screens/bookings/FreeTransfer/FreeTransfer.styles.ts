import { StyleSheet } from 'react-native';

import { spaceTokens } from '@/components/shared/tokens';

const { m, l, xl } = spaceTokens;

export const styles = StyleSheet.create({
  ActionSheetContainer: { flex: 1, paddingTop: m, paddingHorizontal: m, paddingBottom: xl },
  ActionSheetScrollView: { marginBottom: l },
  Stations: { marginTop: m },
  NotValid: { marginVertical: m },
});
