/*
 * Lays out the splash page. The scene starts at a height of 150, grows into whatever the question
 * leaves free and clips the picture and drawing, which both hang from its bottom.
 */
import { StyleSheet } from 'react-native';

import { Colours, spaceTokens } from '@/components/shared/tokens';

/** Both pictures fade into navy, which continues below them. */
const PICTURE_SHAPE = 780 / 900;
/**
 * Width divided by height, as `aspectRatio` expects: at the largest height of 240 the drawing is
 * about 253 wide.
 */
const DRAWING_SHAPE = 160 / 152;

export const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colours.Core.CoreNavy },
  content: { flexGrow: 1 },
  scene: { flexGrow: 1, flexBasis: 150, overflow: 'hidden', alignItems: 'center' },
  picture: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    height: 'auto',
    minHeight: '100%',
    aspectRatio: PICTURE_SHAPE,
  },
  drawing: {
    position: 'absolute',
    bottom: spaceTokens.s,
    height: '64%',
    maxHeight: 240,
    aspectRatio: DRAWING_SHAPE,
  },
  question: {
    width: '100%',
    maxWidth: 500,
    alignSelf: 'center',
    gap: spaceTokens.s,
    paddingHorizontal: spaceTokens.m,
    paddingTop: spaceTokens.xs,
    paddingBottom: spaceTokens.m,
  },
  refusal: { paddingVertical: spaceTokens.s },
});
