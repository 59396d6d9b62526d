/*
 * Vertical spacing for the sheet of stations, all from one token.
 */
import { StyleSheet } from 'react-native';

import { spaceTokens } from '@/components/shared/tokens';

const { m } = spaceTokens;

export const styles = StyleSheet.create({
  stations: { marginTop: m },
  notValid: { marginVertical: m },
});
