const { execFileSync } = require('node:child_process');

const find = (...words) =>
  execFileSync(process.execPath, [require.resolve('./texts'), ...words], { encoding: 'utf8' });

test('finds texts by key or English words, and shows all markets side by side', () => {
  const printed = find('where', 'from');
  expect(printed).toMatchInlineSnapshot(`
"
stationScreen.title.whereFrom
  uk-en  "Where from?"
  fr-fr  "D’où partez-vous ?"
  us-en  "Where from?"
  nl-nl  "Waarvandaan?"
  be-en  "Where from?"
  be-fr  "D’où partez-vous ?"
  be-nl  "Waarvandaan?"
  de-de  "Von wo?"
  rw-en  "Where from?"

Texts found: 1
"
`);
  expect(find('stationScreen.title.whereFrom')).toBe(printed);
});
