/**
 * Creates the pictures in src/assets from their vector sources: `npx tsx scripts/pictures.ts`, or
 * `… pictures.ts widgets` for those with "widgets" in their path. Each is created in three
 * densities, unless its source specifies one: `data-density="3"`. A source named `hotel.jpg.svg`
 * creates a JPEG.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join, parse } from 'node:path';

import { withPaint } from './scenes/paint';

const sources = join(__dirname, '../src/assets/sources');
const wanted = process.argv.slice(2);

void withPaint(async paint => {
  for (const file of readdirSync(sources, { recursive: true, encoding: 'utf8' })) {
    if (!file.endsWith('.svg')) continue;
    if (wanted.length > 0 && !wanted.some(word => file.includes(word))) continue;
    const drawing = readFileSync(join(sources, file), 'utf8');
    const { dir, name } = parse(file);
    const path = join(dir, name);
    const only = /data-density="(\d)"/.exec(drawing)?.[1];
    if (only) {
      await paint(drawing, name.endsWith('.jpg') ? path : `${path}.png`, Number(only));
      continue;
    }
    for (const density of [1, 2, 3]) {
      await paint(drawing, `${path}${density === 1 ? '' : `@${density}x`}.png`, density);
    }
  }
});
