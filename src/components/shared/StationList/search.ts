import type { Station } from '@/stations';

/** Letters that can't be split into a base letter and an accent. */
const specialLetters: Record<string, string> = {
  æ: 'ae',
  œ: 'oe',
  ß: 'ss',
  þ: 'th',
  ĳ: 'ij',
  ø: 'o',
  ð: 'd',
  đ: 'd',
  ħ: 'h',
  ı: 'i',
  ĸ: 'k',
  ł: 'l',
  ŀ: 'l',
  ŋ: 'n',
  ŉ: "'n",
  ŧ: 't',
  ſ: 's',
};

const combiningMarks = /[\u0300-\u036f]/g;

const toBaseLetters = (letter: string) =>
  specialLetters[letter] ?? letter.normalize('NFD').replace(combiningMarks, '');

const foldDiacritics = (text: string) =>
  text.replace(/[\u00df-\u017f]/g, toBaseLetters).replace(combiningMarks, '');

const replaceDashesWithSpaces = (text: string) => text.replace(/-+/g, ' ');

/** Normalises a name for the search: people don't type accents or dashes on a phone. */
export const sanitizeStationName = (text?: string) =>
  replaceDashesWithSpaces(foldDiacritics((text ?? '').toLowerCase()));

const comparedNames = new Map<string, string>();

/** Every key press searches all names, so each is normalised only once. */
function getComparedName(name: string): string {
  const known = comparedNames.get(name);
  if (known !== undefined) return known;
  const compared = sanitizeStationName(name);
  comparedNames.set(name, compared);
  return compared;
}

type StationSearch = { stations?: readonly Station[]; search?: string };

/** The stations whose name contains the text, in their original order. */
export function searchStations({ stations = [], search }: StationSearch): Station[] {
  if (!search) return [];
  const wanted = sanitizeStationName(search);
  return stations.filter(({ name }) => getComparedName(name).includes(wanted));
}

/** The part of the name that matches the search, as it is written in the name. */
export function extractMatchingText(name: string, search?: string): string {
  const wanted = sanitizeStationName(search);
  const start = getComparedName(name).indexOf(wanted);
  return start < 0 ? name : name.slice(start, start + wanted.length);
}
