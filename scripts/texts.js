// Prints each text whose key or English words hold the words given, in all markets side by side:
//   npm run texts seat
require('tsx/cjs');
const { readSettings } = require('./settings');

globalThis.BUILD_SETTINGS = readSettings();
const { tables } = require('../src/localisation/tables.ts');
const { getLocale, MarketCode } = require('../src/localisation/markets.ts');

const asked = process.argv.slice(2).join(' ').toLowerCase();
if (!asked) {
  console.error('Which text? For example: npm run texts seat');
  process.exit(1);
}

const english = tables['en-GB'];
const found = Object.keys(Object.assign({}, ...Object.values(tables))).filter(key =>
  `${key} ${JSON.stringify(english[key] ?? '')}`.toLowerCase().includes(asked),
);

for (const key of found) {
  console.log(`\n${key}`);
  for (const market of Object.values(MarketCode)) {
    const entry = tables[getLocale(market)][key];
    console.log(
      `  ${market}  ${entry === undefined ? '(not in this table)' : JSON.stringify(entry)}`,
    );
  }
}
console.log(`\nTexts found: ${found.length}`);
