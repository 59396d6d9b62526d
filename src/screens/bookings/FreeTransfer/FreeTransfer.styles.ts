import { StyleSheet } from 'react-native';

import { spaceTokens } from '@/components/shared/tokens';

const { m } = spaceTokens;

export const styles = StyleSheet.create({
  Stations: { marginTop: m },
  NotValid: { marginVertical: m },
});
