/*
 * Finds where a translated table departs from the English one. Both tables are first flattened to
 * maps with the same kind of key; findDifferences then lists missing and surplus keys and passes
 * each shared pair of texts through the rules. A rule returns the description of a fault, or
 * undefined if it has none, and never sees another key. The descriptions are also what allowed.ts
 * matches by their beginnings, so rewording one can undo an exception.
 */
import type { ForeignLanguage } from '../glossary';
import { glossary } from '../glossary';
import { getLocaleMarket, MarketCode } from '../markets';
import { alike, names, namesOnly, printedInCapitals, tightPlaces } from './lists';

/**
 * A text, a plural or a form's messages, by flattened key: "loginScreen.errors > email > enter".
 */
type Texts = ReadonlyMap<string, string>;

/**
 * Goes down until it meets a string and joins the names on the way. An empty object leaves no key,
 * so the texts that English has there count as missing.
 */
export function flatten(entries: object, path = ''): Texts {
  return new Map(
    Object.entries(entries).flatMap(([name, entry]: [string, string | object]) => {
      const key = path ? `${path} > ${name}` : name;
      return typeof entry === 'string' ? [[key, entry] as const] : [...flatten(entry, key)];
    }),
  );
}

interface Compared {
  key: string;
  text: string;
  english: string;
  market: string;
  language: string;
}

/**
 * Shared and global: match, matchAll and replace start from the beginning each time, but test or
 * exec would go on from the last match.
 */
const link = /\[([^[\]]*)\]\(([^)]*)\)/g;
const placeholder = /%\{\w+\}|\{\{\w+\}\}/g;

const all = (text: string, pattern: RegExp) => text.match(pattern) ?? [];
/**
 * Drops repetitions and order, because a translation may move a placeholder or use it twice.
 */
const inOrder = (found: Iterable<string>) => [...new Set(found)].sort().join(' ');
export const getTargets = (text: string) =>
  Array.from(text.matchAll(link), ([, , target = '']) => target);

const isTranslation = (language: string): language is ForeignLanguage => language !== 'en';

function comparePlaceholders({ text, english }: Compared) {
  const found = inOrder(all(text, placeholder));
  const expected = inOrder(all(english, placeholder));
  if (found !== expected) return `has ${found || 'no placeholder'}, English ${expected || 'none'}`;
}

function compareMarkup({ text, english }: Compared) {
  // The closing ">" is optional so that a broken tag is compared too. Sorting allows another
  // order, but not another number.
  const tags = (from: string) => all(from, /<[^>]*>?/g);
  if (tags(text).sort().join() !== tags(english).sort().join()) {
    return `has ${tags(text).join('') || 'no tags'}, English ${tags(english).join('') || 'none'}`;
  }
  // Removes each complete pair of bold tags and each line break; any "<" still there belongs to a
  // tag that isn't closed properly.
  const plain = text.replace(/<bold>[^<\n[]+<\/bold>/g, '').replaceAll('<br/>', '');
  if (plain.includes('<')) return 'has bold words that are not closed on their line';
}

function compareLinks({ text, english }: Compared) {
  const count = getTargets(text).length;
  const expected = getTargets(english).length;
  if (count !== expected) return `has ${count} links, English ${expected}`;
  if (/[[\]]/.test(text.replace(link, ''))) return 'has a broken link';

  // Web addresses differ by market and are left to checkAddresses. Targets inside the app must be
  // the same as in English.
  const inApp = (from: string) => inOrder(getTargets(from).filter(to => !to.includes('http')));
  if (inApp(text) !== inApp(english)) return `opens ${inApp(text)}, English ${inApp(english)}`;
}

/** The operator's addresses contain the market ("/uk-en/") and the language ("lang=en"). */
function checkAddresses({ text, market, language }: Compared) {
  const addresses = all(text, /https?:[^\s)]+/g).join(' ');
  // Other pairs of two letters around a hyphen can occur in an address, so only known market codes
  // count.
  const markets: string[] = all(addresses, /\b[a-z]{2}-[a-z]{2}\b/g).filter(code =>
    Object.values<string>(MarketCode).includes(code),
  );
  const otherMarket = markets.find(code => code !== market);
  if (otherMarket) return `leads to a page of ${otherMarket}`;
  const otherLanguage = all(addresses, /\blang=[a-z]{2}/g).find(
    part => part !== `lang=${language}`,
  );
  if (otherLanguage) return `leads to a page with ${otherLanguage}`;
}

function compareEnds({ text, english }: Compared) {
  // An empty translation is accepted even where English begins or ends with a space.
  if (text === '') return;
  // As JSON, spaces and line breaks can be seen in the message: a lost space at the end reads
  // ["",""], not ["" ," "].
  const ends = (from: string) => JSON.stringify([/^\s*/.exec(from)?.[0], /\s*$/.exec(from)?.[0]]);
  if (ends(text) !== ends(english))
    return `begins and ends with ${ends(text)}, not ${ends(english)}`;
}

/** Ignores names, and words that are the same in both languages. */
function findEnglish({ key, text, english, language }: Compared) {
  if (!isTranslation(language) || text !== english || /http|^\W*$/.test(text)) return;
  if (namesOnly.some(area => key.startsWith(area))) return;
  // Goes through the names in the order of the list, so a long name has to stand before a shorter
  // one inside it. Otherwise "International Limited" would be left over.
  const rest = names.reduce(
    (left, name) => left.replaceAll(name, ''),
    text.replace(placeholder, '').replace(/<[^>]*>/g, ''),
  );
  const words = all(rest.toLowerCase(), /\p{L}+/gu);
  if (words.some(word => !alike[language].includes(word))) return 'is still English';
}

function checkSigns({ text, english, language }: Compared) {
  if (!isTranslation(language) || text === english) return;
  // Link targets and addresses contain colons and question marks that aren't punctuation.
  const prose = text.replace(/\([^)]*\)|https?:\S+/g, '');
  if (prose.includes("'")) return 'has a straight apostrophe';
  if (language === 'fr' && /[ \p{L}\d][:;?!»]|« |«\p{L}/u.test(prose)) {
    return 'lacks a non-breaking space before : ; ? ! or inside « »';
  }
}

function findAvoidedWord({ text, language }: Compared) {
  if (!isTranslation(language)) return;
  const prose = text.replace(/https?:\S+/g, '');
  // The lookarounds find whole words only: "Fahrkarte" isn't found in "Fahrkarten". Unlike \b,
  // they also treat letters such as "ä" as part of a word.
  const avoided = glossary
    .flatMap(term => (term.avoid?.[language] ?? []).map(word => ({ word, term })))
    .find(({ word }) => new RegExp(`(?<!\\p{L})${word}(?!\\p{L})`, 'iu').test(prose));
  if (avoided) return `says "${avoided.word}" for "${avoided.term.words[language]}"`;
}

function checkLength({ key, text }: Compared) {
  const limit = tightPlaces[key];
  if (limit && text.length > limit) return `has ${text.length} letters, ${limit} fit`;
}

function checkCapitals({ key, text }: Compared) {
  if (text.includes('ß') && printedInCapitals.some(start => key.startsWith(start))) {
    return 'has an ß, which capitals turn into SS';
  }
}

/**
 * Each rule adds at most one fault to a text, and several can report the same text.
 */
const rules = [
  comparePlaceholders,
  compareMarkup,
  compareLinks,
  checkAddresses,
  compareEnds,
  findEnglish,
  checkSigns,
  findAvoidedWord,
  checkLength,
  checkCapitals,
];

export interface Difference {
  key: string;
  what: string;
}

export function findDifferences(
  texts: Texts,
  englishTexts: Texts,
  market: string,
  locale: string,
): Difference[] {
  // The two-letter language, such as "de" for "de-DE", as it appears in "lang=de".
  const language = getLocaleMarket(locale);
  const missing = [...englishTexts.keys()].filter(key => !texts.has(key));
  const wrong = [...texts].flatMap(([key, text]) => {
    const english = englishTexts.get(key);
    // Without an English text there is nothing to compare, so no rule runs.
    if (english === undefined) return [{ key, what: 'is not in the English table' }];
    return rules
      .map(rule => rule({ key, text, english, market, language }))
      .filter(what => what !== undefined)
      .map(what => ({ key, what }));
  });
  return [...missing.map(key => ({ key, what: 'is missing' })), ...wrong];
}
