/*
 * Layout for the passenger form's page, its ruled-off sections and its closing block; flexGrow
 * lets short content fill the screen's height.
 */
import { StyleSheet } from 'react-native';

import { Colours, spaceTokens } from '@/components/shared/tokens';

export const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingBottom: spaceTokens.l },
  section: {
    marginHorizontal: spaceTokens.m,
    paddingVertical: spaceTokens.l,
    borderBottomWidth: 1,
    borderColor: Colours.Greyscale.CloudGrey,
  },
  end: { padding: spaceTokens.m, paddingTop: spaceTokens.l },
});
