/*
 * Sets the space below the splash page's information text.
 */
import { StyleSheet } from 'react-native';

import { spaceTokens } from '@/components/shared/tokens';

export const styles = StyleSheet.create({
  info: { marginBottom: spaceTokens.xs },
});
