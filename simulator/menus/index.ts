import { createHash } from 'node:crypto';
import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import { notFound } from '../exchange';
import type { Service } from '../service';

const MENU = /^corvanta_cafe_menu\/(de|en|fr|nl)\/(deals|drinks|menu)\.pdf$/;

/** The café has menus in English and French. All other languages get the English ones. */
function findCard(language = '', type = ''): string {
  const card = join(__dirname, language, `${type}.pdf`);
  return existsSync(card) ? card : join(__dirname, 'en', `${type}.pdf`);
}

/** The documents that the operator publishes for the app, with tags that change when they do. */
export const staticAssets: Service = ({ path }) => {
  const [address, language, type] = MENU.exec(path) ?? [];
  if (!address) return notFound;
  const body = readFileSync(findCard(language, type));
  const etag = createHash('sha256').update(body).digest('hex').slice(0, 16);
  return { headers: { 'Content-Type': 'application/pdf', ETag: `"${etag}"` }, body };
};
