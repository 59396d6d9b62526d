/*
 * Tries the rules on two small tables instead of the real ones. The German table is faultless, and
 * each case replaces one of its entries and names the line that must appear. The locale and market
 * are fixed to German, so the rule for French spacing isn't reached.
 */
import { findDifferences, flatten } from './rules';

/**
 * Has one entry for each kind of text: a plural, a form's message, tags with a space at the end, a
 * link into the app, a web address and a text with little room.
 */
const english = flatten({
  seats: { one: '{{count}} seat', other: '{{count}} seats' },
  errors: { email: { enter: 'Please enter your email.' } },
  advice: 'Bring <bold>your passport</bold>. ',
  terms: 'See our [terms](corvanta://dl/navigate/push/TermsAndConditionsScreen).',
  help: 'Ask [us](https://help.example.com/uk-en/email?lang=en).',
  'common.tabs.home': 'Home',
});

const german = {
  seats: { one: '{{count}} Sitzplatz', other: '{{count}} Sitzplätze' },
  errors: { email: { enter: 'Bitte geben Sie Ihre E-Mail-Adresse ein.' } },
  advice: 'Bringen Sie <bold>Ihren Pass</bold> mit. ',
  terms: 'Es gelten unsere [AGB](corvanta://dl/navigate/push/TermsAndConditionsScreen).',
  help: 'Fragen Sie [uns](https://help.example.com/de-de/email?lang=de).',
  'common.tabs.home': 'Start',
};

/**
 * The change replaces a whole entry and isn't merged into it. A plural given as a single string
 * therefore loses "seats > one" and "seats > other".
 */
const findIn = (change: object) =>
  findDifferences(flatten({ ...german, ...change }), english, 'de-de', 'de-DE').map(
    ({ key, what }) => `${key} ${what}`,
  );

// Guards against rules that report too much; the cases below all start from this table.
test('a correct translation has no faults', () => expect(findIn({})).toEqual([]));

test.each([
  [
    { seats: { one: '{{count}} Sitzplatz', other: '{{number}} Sitzplätze' } },
    'seats > other has {{number}}',
  ],
  [{ seats: '{{count}} Sitzplätze' }, 'seats > one is missing'],
  [{ errors: { email: {} } }, 'errors > email > enter is missing'],
  [{ advice: 'Bringen Sie <bold>Ihren Pass mit. ' }, 'advice has <bold>'],
  [{ advice: 'Bringen Sie <bold>Ihren\nPass</bold> mit. ' }, 'advice has bold words'],
  [{ advice: 'Bringen Sie <bold>Ihren Pass</bold> mit.' }, 'advice begins and ends with'],
  [{ advice: 'Bring <bold>your passport</bold>. ' }, 'advice is still English'],
  [
    { terms: 'Es gelten unsere [AGB] (corvanta://dl/navigate/push/TermsAndConditionsScreen).' },
    'terms has 0 links',
  ],
  [{ terms: 'Es gelten unsere [AGB](corvanta://dl/navigate/push/NoScreen).' }, 'terms opens'],
  [
    { help: 'Fragen Sie [uns](https://help.example.com/uk-en/email?lang=de).' },
    'help leads to a page of uk-en',
  ],
  [
    { help: 'Fragen Sie [uns](https://help.example.com/de-de/email?lang=en).' },
    'help leads to a page with lang=en',
  ],
  [{ advice: 'Die Fahrkarte und <bold>Ihr Pass</bold>. ' }, 'advice says "Fahrkarte" for "Ticket"'],
  [{ advice: "Wie geht's <bold>Ihnen</bold>. " }, 'advice has a straight apostrophe'],
  [{ 'common.tabs.home': 'Startbildschirm' }, 'common.tabs.home has 15 letters'],
])('%j is reported', (change, line) => {
  // Looks for part of one line, since a change can break several rules at once.
  expect(findIn(change)).toContainEqual(expect.stringContaining(line));
});
