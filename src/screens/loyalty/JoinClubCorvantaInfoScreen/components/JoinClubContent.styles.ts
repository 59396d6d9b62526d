/*
 * Styles the text about the club, the consents and the footnote, with sizes and colours partly
 * from the older theme. The link style stands in a sheet of its own because the hyperlink
 * component takes a whole set of styles, under the name `hyperlink`.
 */
import { StyleSheet } from 'react-native';

import {
  COLOUR_CERULEAN_BLUE,
  FONT_PRIMARY_BOLD,
  TEXT_COLOUR_DARKER,
} from '@/components/legacy/theme';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import { isAndroid } from '@/config/device';

const { s, m, l, xl } = spaceTokens;

/**
 * The border under `club` separates the benefits from the consents that follow.
 */
export const styles = StyleSheet.create({
  club: {
    marginBottom: l,
    paddingBottom: m,
    borderBottomWidth: 1,
    borderBottomColor: Colours.Greyscale.CloudGrey,
  },
  description: { lineHeight: 20, textAlign: 'center' },
  title: {
    marginTop: l,
    fontSize: 24,
    lineHeight: 26,
    textAlign: 'center',
    color: TEXT_COLOUR_DARKER,
  },
  subtitle: { marginTop: s, marginBottom: s, lineHeight: 24, textAlign: 'center' },
  ageTitle: { marginBottom: s, fontSize: 18, lineHeight: 24, color: TEXT_COLOUR_DARKER },
  label: { fontSize: 16, lineHeight: 20 },
  privacy: { marginTop: xl },
  footnote: { marginTop: l },
});

/** The medium weight looks too light on Android. */
export const linkStyles = StyleSheet.create({
  hyperlink: {
    color: COLOUR_CERULEAN_BLUE,
    ...(isAndroid ? { fontFamily: FONT_PRIMARY_BOLD } : { fontWeight: '500' }),
  },
});
