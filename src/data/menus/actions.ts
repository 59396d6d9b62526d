import { createAction } from '@reduxjs/toolkit';

import type { MenuEtags, MenuLanguage } from './state';

export type MenuRequest = { lang: MenuLanguage };
export type MenuCopies = { etags: MenuEtags };

/** What the reducer hears of a thunk, which itself uses clients that use the store. */
const outcomeOf = (type: string) => ({
  type,
  fulfilled: createAction(`${type}/fulfilled`, (payload: MenuCopies, arg: MenuRequest) => ({
    payload,
    meta: { arg },
  })),
});

export const menuDownload = outcomeOf('pdfs/downloadAllMenus');
export const menuCheck = outcomeOf('pdfs/checkLatestMenus');
