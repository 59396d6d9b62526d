/*
 * Lays out the forced-update page as one centred column, with GAP between the items, above them
 * and, added by the screen itself, below them.
 */
import { StyleSheet } from 'react-native';

import { isSmallDevice } from '@/components/shared/device';
import { Colours, spaceTokens } from '@/components/shared/tokens';

const TEXT_WIDTH = 500;

/** Keeps the only button visible without scrolling, even with the longer German texts. */
export const GAP = isSmallDevice() ? spaceTokens.m : spaceTokens.l;

/**
 * flexGrow lets short content fill the page and stay centred, while longer content can still grow
 * and scroll.
 */
export const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colours.Core.CoreBlue },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: GAP,
    paddingHorizontal: spaceTokens.m,
    paddingTop: GAP,
    overflow: 'hidden',
  },
  text: { maxWidth: TEXT_WIDTH, textAlign: 'center' },
  notice: { width: '100%', maxWidth: TEXT_WIDTH, alignItems: 'center', gap: GAP },
  button: { alignSelf: 'stretch' },
});
