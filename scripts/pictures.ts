/**
 * Draws the PNG pictures of src/assets from their vector sources: `npx tsx scripts/pictures.ts`.
 * A picture comes in three densities, or in one when its source says `data-densities="1"`. The name
 * `hotel.jpg.svg` asks for a JPEG.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join, parse } from 'node:path';

import { withPaint } from './destinations/paint';

const sources = join(__dirname, '../src/assets/sources');
const inOneDensity = 'data-densities="1"';

void withPaint(async paint => {
  const files = readdirSync(sources, { recursive: true, encoding: 'utf8' });
  for (const file of files.filter(name => name.endsWith('.svg'))) {
    const drawing = readFileSync(join(sources, file), 'utf8');
    const { dir, name } = parse(file);
    if (name.endsWith('.jpg')) {
      await paint(drawing, join(dir, name), 1);
      continue;
    }
    for (const density of drawing.includes(inOneDensity) ? [1] : [1, 2, 3]) {
      await paint(drawing, join(dir, `${name}${density === 1 ? '' : `@${density}x`}.png`), density);
    }
  }
});
