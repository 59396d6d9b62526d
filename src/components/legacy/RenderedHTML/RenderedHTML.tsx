/*
 * Turns an HTML string into native text in two steps. `readHtml` makes a flat list of paragraphs,
 * and each of these is drawn as a row with an optional marker and its words. Nested text elements
 * carry the styles of single runs, and a span with a link becomes one pressable element that hands
 * its address to `openExternalLink`.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { LegacyCorvantaText } from '@/components/legacy/LegacyCorvantaText';
import {
  FONT_PRIMARY_REGULAR,
  FONT_SIZE_DEFAULT,
  TEXT_COLOUR_PRIMARY,
} from '@/components/legacy/theme';
import { PlainText } from '@/components/shared/CorvantaText/PlainText';
import { InlineLink } from '@/components/shared/InlineLink';
import { openExternalLink } from '@/core/services/links';

import { readHtml } from './readHtml';
import type { Span } from './readHtml';
import type { TagsStyles } from './tags';

type RenderedHTMLProps = {
  html: string;
  /** Says in reports where a pressed link was. */
  linkType: string;
  /** Text styles by tag. Links always look the same. */
  tagsStyles?: TagsStyles;
  containerStyle?: StyleProp<ViewStyle>;
  fontStyle?: StyleProp<TextStyle>;
};

/** Shows a short HTML message as native text. Scripts in it never run. */
export function RenderedHTML({
  html,
  linkType,
  tagsStyles,
  containerStyle,
  fontStyle,
}: RenderedHTMLProps) {
  // Parses again only if the HTML or the `tagsStyles` object changes. Callers should keep that
  // object outside their render, since a new one each time undoes the saving.
  const paragraphs = useMemo(() => readHtml(html, tagsStyles), [html, tagsStyles]);

  // All runs of a link go into one `InlineLink`, so a link with a bold word in it is still pressed
  // as a whole. Index keys are enough, because the runs of a message are never reordered.
  const drawSpan = ({ link, runs }: Span, place: number) => {
    const words = runs.map(({ text, style }, index) => (
      <PlainText key={index} style={style}>
        {text}
      </PlainText>
    ));
    if (!link) return words;
    return (
      <InlineLink key={place} onPress={() => openExternalLink(linkType, link.address)}>
        {words}
      </InlineLink>
    );
  };

  // Later styles win, so a heading's own size beats `fontStyle`. The marker doesn't get the
  // paragraph's style.
  return (
    <View style={containerStyle}>
      {paragraphs.map(({ spans, style, marker, depth }, index) => (
        <View key={index} style={[styles.paragraph, { paddingLeft: depth * INDENT }]}>
          {marker && (
            <LegacyCorvantaText style={[styles.font, fontStyle, styles.marker]}>
              {marker}
            </LegacyCorvantaText>
          )}
          <LegacyCorvantaText style={[styles.font, fontStyle, styles.words, style]}>
            {spans.map(drawSpan)}
          </LegacyCorvantaText>
        </View>
      ))}
    </View>
  );
}

const INDENT = 20;

/**
 * The negative margin hangs the marker in the indent. At depth 2 the padding is 40, so the marker
 * starts at 20 and the words at 40, also in an item's later paragraphs that have no marker.
 */
const styles = StyleSheet.create({
  paragraph: { flexDirection: 'row' },
  font: {
    fontSize: FONT_SIZE_DEFAULT,
    fontFamily: FONT_PRIMARY_REGULAR,
    color: TEXT_COLOUR_PRIMARY,
  },
  words: { flex: 1 },
  marker: { width: INDENT, marginLeft: -INDENT },
});
