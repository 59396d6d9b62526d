/*
 * Flattens HTML into paragraphs while the parser walks through it. The callbacks share a stack of
 * open tags and the spans of the current paragraph: text adds runs, and the start or end of a
 * block closes the paragraph. Inline styles go to the runs and block styles to the paragraph, both
 * read from the stack at that moment. So a paragraph must be closed before the stack changes.
 */
import { Parser } from 'htmlparser2';
import type { TextStyle } from 'react-native';

import { blocks, linkStyle, ownTagsStyles, readInlineStyle, unread } from './tags';
import type { TagsStyles } from './tags';

/**
 * Compared by identity: each `a` tag makes its own object, which keeps two neighbouring links to
 * one address apart.
 */
type Link = { address: string };

type Run = { text: string; style: TextStyle };

/** Texts that belong together: those in one link, or those between two links. */
export type Span = { link?: Link; runs: Run[] };

export type Paragraph = {
  spans: Span[];
  style: TextStyle;
  /** The bullet or number of a list item. */
  marker?: string;
  /** The nesting level of the list. */
  depth: number;
};

/**
 * `entries` counts the items of a list so far. `marker` is held by an `li` until its first
 * paragraph takes it.
 */
type Tag = { name: string; style: TextStyle; link?: Link; entries: number; marker?: string };

const isList = ({ name }: Tag) => name === 'ul' || name === 'ol';

/**
 * Tags are merged from the outside in, so the innermost tag wins.
 */
const merge = (tags: Tag[]): TextStyle => Object.assign({}, ...tags.map(({ style }) => style));

/** Parses a short message. Of unknown tags only the content is kept. */
export function readHtml(html: string, tagsStyles: TagsStyles = {}): Paragraph[] {
  // `a` comes last so that a caller can't restyle links.
  const styles: TagsStyles = { ...ownTagsStyles, ...tagsStyles, a: linkStyle };
  const paragraphs: Paragraph[] = [];
  const open: Tag[] = [];
  let spans: Span[] = [];

  const getLastRun = () => spans.at(-1)?.runs.at(-1);

  const add = (text: string) => {
    const link = open.findLast(tag => tag.link)?.link;
    const run = { text, style: merge(open.filter(({ name }) => !blocks.has(name))) };
    const span = spans.at(-1);
    if (span && span.link === link) span.runs.push(run);
    else spans.push({ ...(link && { link }), runs: [run] });
  };

  // Does nothing visible if no text was collected, so empty blocks leave no paragraph and an item
  // keeps its marker for the text that follows.
  const endParagraph = () => {
    const last = getLastRun();
    if (last) last.text = last.text.trimEnd();
    if (spans.length > 0) {
      const entry = open.findLast(({ name }) => name === 'li');
      paragraphs.push({
        spans,
        style: merge(open.filter(({ name }) => blocks.has(name))),
        ...(entry?.marker && { marker: entry.marker }),
        depth: open.filter(isList).length,
      });
      // Used up, so that a second paragraph in the same item gets no bullet or number.
      if (entry) entry.marker = undefined;
    }
    spans = [];
  };

  // Counts on the innermost open list, so a nested list starts at 1 and the outer one then goes on
  // from its own number.
  const getMarker = () => {
    const list = open.findLast(isList);
    if (!list) return undefined;
    list.entries += 1;
    return list.name === 'ol' ? `${list.entries}.` : '•';
  };

  const parser = new Parser({
    onopentag(name, { href, style }) {
      if (blocks.has(name)) endParagraph();
      if (name === 'br') add('\n');
      open.push({
        name,
        style: { ...styles[name], ...readInlineStyle(style) },
        link: name === 'a' && href ? { address: href } : undefined,
        entries: 0,
        marker: name === 'li' ? getMarker() : undefined,
      });
    },
    ontext(source) {
      if (open.some(({ name }) => unread.has(name))) return;
      // In `A <b> bold </b> word` the pieces become "A ", "bold " and "word". Each loses its
      // leading space because the text before it ends in one. At the start of a paragraph the
      // default of a space has the same effect.
      const text = source.replace(/[ \t\r\n]+/g, ' ');
      // Collapses white space between words to one space, across tags too.
      const isAfterSpace = /\s$/.test(getLastRun()?.text ?? ' ');
      const words = isAfterSpace ? text.trimStart() : text;
      if (words) add(words);
    },
    // The paragraph still needs this tag's style and marker, so the tag is removed afterwards. The
    // parser also reports the end of tags such as `br` and of unclosed ones, which keeps the stack
    // in step.
    onclosetag(name) {
      if (blocks.has(name)) endParagraph();
      open.pop();
    },
  });
  parser.end(html);
  // Saves text that stands after the last block or outside any block.
  endParagraph();
  return paragraphs;
}
