import { createAsyncThunk } from '@reduxjs/toolkit';

import { STATIC_ASSETS } from '@/config/webPages';
import { logError } from '@/core/services/logError';
import { getState } from '@/core/store/access';
import { apiClient, ApiError } from '@/data/clients';
import { LANGUAGES } from '@/localisation';
import type { Language } from '@/localisation';
import { documents } from '@/platform/documents';

import { menuCheck, menuDownload } from './actions';
import type { MenuCopies, MenuRequest } from './actions';
import { MENU_TYPES } from './state';
import type { MenuEtags, MenuType } from './state';

const FOLDER = 'corvanta_cafe_menu';

/** Documents are stored under the same path as on the server. */
export const getMenuPath = (lang: Language, type: MenuType) => `${FOLDER}/${lang}/${type}.pdf`;

const headers = { 'Cache-Control': 'private, no-store' };

async function createMenuDirectories(): Promise<void> {
  try {
    for (const lang of LANGUAGES) await documents.makeFolder(`${FOLDER}/${lang}`);
  } catch (error) {
    logError('Onboard menu directory creation failure', error);
    throw error;
  }
}

const downloadMenuPDF = (lang: Language, type: MenuType): Promise<void> => {
  const path = getMenuPath(lang, type);
  const source = { address: `${STATIC_ASSETS}/${path}`, headers, beginsWith: '%PDF' };
  return documents.download(source, path);
};

/** For a copy that can't be opened although it is up to date. */
export async function replaceMenuPDF(lang: Language, type: MenuType): Promise<void> {
  await documents.remove(getMenuPath(lang, type));
  await downloadMenuPDF(lang, type);
}

/** Undefined if the server has no entity tags. */
async function findEtag(lang: Language, type: MenuType): Promise<string | undefined> {
  const asking = apiClient.head(`${STATIC_ASSETS}/${getMenuPath(lang, type)}`, { headers });
  const answer = await asking.catch((error: unknown) => {
    if (error instanceof ApiError && error.response) return error.response;
    throw error;
  });
  if (answer.status !== 200) {
    throw new Error(`Onboard menu file error. Connection error. Status: ${answer.status}`);
  }
  return answer.headers.get('etag') ?? undefined;
}

/** Loads all three at once. The first failure fails the whole download. */
async function bringUpToDate(
  bringOne: (type: MenuType) => Promise<string | undefined>,
): Promise<MenuCopies> {
  await createMenuDirectories();
  const found = await Promise.all(MENU_TYPES.map(async type => [type, await bringOne(type)]));
  return { etags: Object.fromEntries(found) as MenuEtags };
}

export const downloadAllMenus = createAsyncThunk<MenuCopies, MenuRequest>(
  menuDownload.type,
  ({ lang }) =>
    bringUpToDate(async type => {
      // Read before the download, so that a menu published meanwhile is noticed at the next check.
      const etag = await findEtag(lang, type);
      await downloadMenuPDF(lang, type);
      return etag;
    }),
);

/** Downloads only what is new or missing. */
export const checkLatestMenu = createAsyncThunk<MenuCopies, MenuRequest>(
  menuCheck.type,
  ({ lang }) =>
    bringUpToDate(async type => {
      const stored = getState().pdfs.onBoardMenu.menuEtags[lang]?.[type];
      const etag = await findEtag(lang, type);
      const isNew = etag && etag !== stored;
      if (isNew || !(await documents.exists(getMenuPath(lang, type)))) {
        await downloadMenuPDF(lang, type);
      }
      return etag;
    }),
);
