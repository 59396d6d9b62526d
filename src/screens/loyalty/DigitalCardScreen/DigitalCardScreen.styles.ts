/*
 * Lays out the membership card and its two variants. The small styles replace their full-size
 * partners on low screens, so each pair has to stay in step.
 */
import { StyleSheet } from 'react-native';

import { Colours, spaceTokens } from '@/components/shared/tokens';

const { xs, s, m, l, xxl } = spaceTokens;

export const BACKGROUND_STAR_SIZE = 560;

/**
 * The code area keeps its 160 by 160 points even before a picture is there.
 */
export const styles = StyleSheet.create({
  backgroundStar: { right: -160, bottom: -80 },
  invitation: { flexGrow: 1 },
  column: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: m,
  },
  star: { width: 64, height: 64, marginBottom: l },
  smallStar: { width: 40, height: 40, marginBottom: s },
  label: { marginTop: xs },
  badge: { marginVertical: xxl },
  smallBadge: { marginVertical: m },
  codeBox: {
    padding: m,
    borderRadius: 8,
    backgroundColor: Colours.Greyscale.White,
  },
  code: { width: 160, height: 160 },
  whatIsThis: { minHeight: 44, marginTop: xs },
  link: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: xs },
  question: { flexShrink: 1 },
});
