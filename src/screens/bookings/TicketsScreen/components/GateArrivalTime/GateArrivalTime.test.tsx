/*
 * Renders the advice for several classes and check-in times, and compares the complete English
 * sentence, or null where nothing may appear.
 */
import { render, screen } from '@testing-library/react-native';

import { setTranslationsLocale } from '@/localisation';

import { GateArrivalTime } from './GateArrivalTime';

type Times = [latest: number | null, earliest: number | null, gateCloses: number | null];

const RANGE = 'Please arrive 90-120 mins before departure.';
const FIXED = 'Please arrive 90 mins before departure.';
const GATES = 'Ticket checks close 30 mins before departure.';

// Null and zero both count as unknown: 0 and 90 give the fixed text with 90, and a gate time of 0
// gives none.
test.each<[string, Times, string | null]>([
  ['STD', [90, 120, 30], RANGE],
  ['STD', [90, null, 30], FIXED],
  ['STD', [0, 90, 30], FIXED],
  ['STD', [null, null, 30], null],
  ['BP', [90, 120, 30], GATES],
  ['PREMIUM', [90, 120, 30], GATES],
  ['BP', [90, 120, 0], null],
])('%s with %p: %s', (classCode, [latest, earliest, gateCloses], text) => {
  setTranslationsLocale('en-GB');
  const checkIn = {
    latestArrivalTime: latest,
    earliestArrivalTime: earliest,
    gateCloseTime: gateCloses,
  };
  render(<GateArrivalTime checkIn={checkIn} classCode={classCode} />);
  // The pattern matches whichever kind of advice is shown. The query throws if several elements
  // have a test ID.
  expect(screen.queryByTestId(/./)?.props.children ?? null).toBe(text);
});
