import { createHash } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import { notFound } from '../exchange';
import type { Service } from '../service';

const MENU = /^corvanta_cafe_menu\/(de|en|fr|nl)\/(deals|drinks|menu)\.pdf$/;

/** The documents that the operator publishes for the app, with tags that change when they do. */
export const staticAssets: Service = ({ path }) => {
  const [address, language = '', type = ''] = MENU.exec(path) ?? [];
  if (!address) return notFound;
  const body = readFileSync(join(__dirname, language, `${type}.pdf`));
  const etag = createHash('sha256').update(body).digest('hex').slice(0, 16);
  return { headers: { 'Content-Type': 'application/pdf', ETag: `"${etag}"` }, body };
};
