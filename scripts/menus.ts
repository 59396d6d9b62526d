/**
 * Creates the on-board menus that the operator publishes: `npx tsx scripts/menus.ts`. A page is as
 * wide as a small phone, so that nobody has to zoom, and as high as its content.
 */
import { mkdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { chromium } from 'playwright-core';

import { MENU_TYPES } from '@/data/menus/state';
import type { MenuType } from '@/data/menus/state';
import { LANGUAGES } from '@/localisation/languages';
import type { Language } from '@/localisation/languages';

import { startBrowser } from '../e2e/browser';
import { cards, prices } from './menus/cards';
import type { Price } from './menus/cards';
import { de } from './menus/texts/de';
import { en } from './menus/texts/en';
import { fr } from './menus/texts/fr';
import { nl } from './menus/texts/nl';

const texts = { de, en, fr, nl };

const WIDTH = 360;

/**
 * The page is set from a string, so the fonts travel inside it as data instead of being loaded
 * from files.
 */
const readFace = (file: string) =>
  readFileSync(require.resolve(`@expo-google-fonts/${file}`), 'base64');

/**
 * Family and weight have to match what the style below asks for; for a weight that isn't listed,
 * the browser would make do with another face.
 */
const faces = [
  ['Fraunces', 600, 'fraunces/600SemiBold/Fraunces_600SemiBold.ttf'],
  ['Figtree', 400, 'figtree/400Regular/Figtree_400Regular.ttf'],
  ['Figtree', 700, 'figtree/700Bold/Figtree_700Bold.ttf'],
] as const;

/**
 * The 1px of padding at the top of a section keeps the margin of a leading h2 inside it, where
 * `fitPages` measures it. The header takes that pixel and the side padding back with negative
 * margins to reach the edges. A price comes after its name in the grid's first row, and the
 * description fills the row below.
 */
const style = `
${faces
  .map(
    ([family, weight, file]) =>
      `@font-face { font-family: ${family}; font-weight: ${weight}; src: url(data:font/ttf;base64,${readFace(file)}) }`,
  )
  .join('\n')}
* { box-sizing: border-box; margin: 0 }
body { font: 16px/1.4 Figtree; color: #1d2433; -webkit-print-color-adjust: exact }
section { width: ${WIDTH}px; padding: 1px 24px 24px }
header { margin: -1px -24px 24px; padding: 28px 24px 24px; background: #00286a; color: #fff }
header svg { float: right; width: 44px; fill: #ffc305; stroke: #ffc305; stroke-width: 2; stroke-linejoin: round }
h1 { font: 600 34px/1.1 Fraunces }
header p { margin-top: 6px; color: #d3deef }
h2 { margin: 24px 0 4px; font: 600 22px/1.2 Fraunces; color: #00286a }
dl > div { display: grid; grid-template-columns: 1fr auto; column-gap: 16px; padding: 10px 0; border-bottom: 1px solid #e3e7ee }
dt, dd, footer { text-wrap: balance }
dt { font-weight: 700 }
dd { grid-column: 1 / -1; color: #4b5566 }
dd.price { grid-row: 1; grid-column: 2; font-weight: 700; color: #1d2433; font-variant-numeric: tabular-nums }
footer { margin-top: 20px; font-size: 13px; color: #4b5566 }
`;

const PETAL = 'M24 19V3Q34.6 17.2 24 19Z';
/**
 * The petal starts 5 units above the centre, and its six copies are turned around that centre in
 * steps of 60 degrees.
 */
const star = `<svg viewBox="0 0 48 48">${[0, 60, 120, 180, 240, 300]
  .map(turn => `<path d="${PETAL}" transform="rotate(${turn} 24 24)"/>`)
  .join('')}</svg>`;

/**
 * Pounds always come first, and the language decides only how a number is written: in English a
 * flat white is "£3.60 · €4.20".
 */
const writePrice = (price: Price, language: Language) =>
  (['GBP', 'EUR'] as const)
    .map(currency =>
      price[currency].toLocaleString(language, {
        style: 'currency',
        currency,
        currencyDisplay: 'narrowSymbol',
      }),
    )
    .join(' · ');

const writeDish = ([name, about]: readonly [string, string?], price: string) => `
  <div><dt>${name}</dt><dd class="price">${price}</dd>
  ${about ? `<dd>${about}</dd>` : ''}</div>`;

function writeCard(type: MenuType, language: Language): string {
  const { titles, lead, note, groups, dishes } = texts[language];
  const pages = cards[type].map(page =>
    page.map(group => {
      // The same key finds both the texts and the price of a dish.
      const rows = group.dishes.map(it => writeDish(dishes[it], writePrice(prices[it], language)));
      return `<h2>${groups[group.name]}</h2><dl>${rows.join('')}</dl>`;
    }),
  );
  // Only the first section gets the header and only the last one the footer; a card with a single
  // page, such as `deals`, has both.
  const header = `<header>${star}<h1>${titles[type]}</h1><p>${lead}</p></header>`;
  return `
  <html lang="${language}"><title>${titles[type]}</title><style>${style}</style><body>
  ${pages
    .map(
      (page, index) => `<section>
        ${index === 0 ? header : ''}
        ${page.join('')}
        ${index === pages.length - 1 ? `<footer>${note}</footer>` : ''}
      </section>`,
    )
    .join('')}
  </body></html>`;
}

/** Gives each section its own page size. */
function fitPages(): void {
  // `page.evaluate` sends the source of this function to the browser, so it can't use WIDTH or
  // anything else from this module and reads the width from the section.
  const sections = [...document.querySelectorAll('section')];
  const rules = sections.map((section, index) => {
    section.style.setProperty('page', `page${index}`);
    // Rounded up, since a page even slightly lower than its content would spill over onto another
    // one: 500.2 becomes 501.
    const height = Math.ceil(section.getBoundingClientRect().height);
    return `@page page${index} { size: ${section.offsetWidth}px ${height}px; margin: 0 }`;
  });
  document.head.insertAdjacentHTML('beforeend', `<style>${rules.join('')}</style>`);
}

async function printCards(): Promise<void> {
  const server = await startBrowser();
  const browser = await chromium.connect(server.wsEndpoint());
  const page = await browser.newPage();
  const all = LANGUAGES.flatMap(language => MENU_TYPES.map(type => ({ type, language })));
  for (const { type, language } of all) {
    await page.setContent(writeCard(type, language));
    // Heights may be measured only once the fonts are there, because fallback letters can break
    // lines elsewhere.
    await page.evaluate(() => document.fonts.ready);
    await page.evaluate(fitPages);
    const folder = join(__dirname, '../simulator/menus', language);
    mkdirSync(folder, { recursive: true });
    await page.pdf({
      path: join(folder, `${type}.pdf`),
      preferCSSPageSize: true,
      printBackground: true,
      tagged: true,
    });
  }
  await server.close();
}

void printCards();
