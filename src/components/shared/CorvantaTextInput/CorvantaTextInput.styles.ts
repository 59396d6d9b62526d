import { StyleSheet } from 'react-native';

import { FontFiles } from '@/assets/fonts/families';
import { borderRadiusToken, Colours, spaceTokens } from '@/components/shared/tokens';

/** The styles of a field whose box shows focus, error and disabled state. */
export const styles = StyleSheet.create({
  wrapper: { marginBottom: spaceTokens.m },
  flexContainer: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: spaceTokens.xs,
  },
  strengthContainer: {
    minWidth: 100,
    minHeight: 24,
    justifyContent: 'space-between',
    marginBottom: spaceTokens.xs,
  },
  strenghtBarContainer: {
    flex: 1,
    flexDirection: 'row',
    justifyContent: 'space-between',
    width: 100,
  },
  strenghtBar: { width: 32, height: 4 },
  wrapperInput: {
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderRadius: borderRadiusToken,
  },
  input: {
    flex: 1,
    width: '100%',
    // Otherwise a browser's field is at least some twenty characters wide.
    minWidth: 0,
    minHeight: 48,
    paddingHorizontal: spaceTokens.m,
    fontFamily: FontFiles.ABCSocialRegular,
    fontSize: 16,
    color: Colours.Greyscale.Charcoal,
  },
  endIcon: { paddingHorizontal: spaceTokens.s },
  errorLabel: { flexDirection: 'row', alignItems: 'center', marginTop: spaceTokens.xs },
  iconWrapper: { marginRight: spaceTokens.xs },
  label: { flexShrink: 1 },
  besideIcon: { paddingRight: 0 },
  disabledText: { color: Colours.Greyscale.SteelGrey },
});
