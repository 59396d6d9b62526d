/*
 * Tests the search functions on their own and then the rendered list. The first group fixes how
 * names are folded for comparison and that a match comes back in its original spelling. The second
 * reads the texts on screen in drawing order and renders again with changed props, since much of
 * the list's behaviour lies in what it keeps or updates.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { getVireoStationData } from '@/stations';
import type { Station } from '@/stations';

import { extractMatchingText, sanitizeStationName, searchStations } from './search';
import { StationList } from './StationList';

/**
 * The name doubles as `uic`, which gives differently named stations distinct keys and test IDs.
 */
const aStation = (name: string, uic = name): Station => ({
  uic,
  name,
  country: null,
  countryCode: 'BEL',
  priority: 0,
  isCorvantaDirect: false,
  isPseudoStation: false,
  isHidden: false,
  connectedStationUICs: [],
  city: name,
  coordinates: { latitude: '0.0', longitude: '0.0' },
});

const inTable = [
  'Aime - La Plagne',
  'Bruxelles-Midi',
  'Liège-Guillemins',
  'Moûtiers Salins Brides L Bains',
  'Paris Nord',
  'Paris-Charles de Gaulle Airport',
  'Pont (Nord)',
].map(name => aStation(name));

describe('the search', () => {
  // A match may start inside a word, and a typed space finds a hyphen. The spaced hyphen in "Aime
  // - La Plagne" has to be typed, though, so "aime la" finds nothing. The characters "(" and "."
  // are taken literally: as a pattern, "." would match each name.
  test.each([
    ['bruxelles midi', ['Bruxelles-Midi']],
    ['LIEGE', ['Liège-Guillemins']],
    ['utiers', ['Moûtiers Salins Brides L Bains']],
    ['aime la', []],
    ['aime - la', ['Aime - La Plagne']],
    ['paris ', ['Paris Nord', 'Paris-Charles de Gaulle Airport']],
    ['(n', ['Pont (Nord)']],
    ['.', []],
    ['', []],
  ])('%j finds %j', (search, names) => {
    expect(searchStations({ stations: inTable, search }).map(({ name }) => name)).toEqual(names);
  });

  // Folding can change the length: "ß" becomes two letters, a run of hyphens one space, and a
  // combining accent disappears.
  test.each([
    ['Œuvre-ß--ÞĲ', 'oeuvre ss thij'],
    ['Ångström Łódź İ', 'angstrom lodz i'],
    ['Zu\u0308rich/HB. 1', 'zurich/hb. 1'],
    [undefined, ''],
  ])('%j is compared as %j', (name, folded) => {
    expect(sanitizeStationName(name)).toBe(folded);
  });

  test('the match is returned as it is written in the name', () => {
    expect(extractMatchingText('Liège-Guillemins', 'liege g')).toBe('Liège-G');
  });

  // Guards the station data as well as the code. A new station with a letter such as "ß", which
  // folds to two, would fail here.
  test('normalising keeps the length of every name in every market, so the match is never shifted', () => {
    for (const market of ['uk-en', 'fr-fr', 'nl-nl', 'de-de'])
      for (const { name } of getVireoStationData(market)?.stations ?? [])
        expect(name).toHaveLength(sanitizeStationName(name).length);
  });
});

/**
 * A text's children may be several pieces, so they are joined. The filter drops the `false` that a
 * conditional piece leaves behind, as in `HighlightedText` without a highlight.
 */
const readTexts = () =>
  screen.getAllByText(/./).map(({ props }) => [props.children].flat().filter(Boolean).join(''));

describe('the list', () => {
  // The cast tells TypeScript that these three exist. They depend on the order of `inTable`.
  const [aime, bruxelles, liege] = inTable as [Station, Station, Station];
  const recent = [{ station: liege, expiresAt: '' }];

  test('shows the nearest, recent, popular and other stations in this order', () => {
    render(
      <StationList
        onPress={jest.fn()}
        nearby={[{ ...aime, distance: '2 km' }]}
        recent={recent}
        popularStations={[bruxelles]}
        stations={[aime]}
      />,
    );
    expect(readTexts()).toEqual([
      'NEAREST',
      aime.name,
      '2 km',
      'RECENT',
      liege.name,
      'POPULAR',
      bruxelles.name,
      'ALL STATIONS',
      aime.name,
    ]);
  });

  test('keeps showing recent stations after they were removed', () => {
    render(<StationList onPress={jest.fn()} recent={recent} />);
    // The empty array stands for cleared recent stations. The row must stay, or the list would
    // jump under the traveller's finger.
    screen.rerender(<StationList onPress={jest.fn()} recent={[]} />);
    expect(screen.getByText(liege.name)).toBeTruthy();
  });

  test('while searching shows only matches, in bold, and reports the pressed one', () => {
    const choose = jest.fn();
    const list = { nearby: [{ ...aime, distance: '2 km' }], recent, stations: inTable };
    render(<StationList onPress={jest.fn()} {...list} />);
    screen.rerender(<StationList onPress={choose} {...list} search="liege" />);

    // The nearby row is still mounted beneath the results. The query passes over it because
    // `Covered` hides it from screen readers.
    expect(screen.queryByText('2 km')).toBeNull();
    expect(screen.getByText('Liège')).toHaveStyle({ fontFamily: 'ABCSocial-Bold' });
    fireEvent.press(screen.getByTestId(`stationListItem-${liege.uic}`));
    expect(choose).toHaveBeenCalledWith(liege);

    screen.rerender(<StationList onPress={choose} {...list} search="atlantis" />);
    expect(readTexts()).toEqual(['No station found']);
  });

  // A row that skipped either update would show the old distance or call the first handler.
  test('a row updates when its distance or press handler changes', () => {
    const [first, second] = [jest.fn(), jest.fn()];
    const at = (distance: string) => [{ ...aime, distance }];
    render(<StationList onPress={first} nearby={at('2 km')} />);
    screen.rerender(<StationList onPress={second} nearby={at('1 km')} />);

    fireEvent.press(screen.getByText('1 km'));
    expect(first).not.toHaveBeenCalled();
    expect(second).toHaveBeenCalledTimes(1);
  });
});
