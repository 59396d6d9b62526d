import { createAction } from '@reduxjs/toolkit';

import type { Language } from '@/localisation';

import type { MenuEtags } from './state';

export type MenuRequest = { lang: Language };
export type MenuCopies = { etags: MenuEtags };

/** The thunk's actions. The thunk itself uses clients that depend on the store. */
const outcomeOf = (type: string) => ({
  type,
  fulfilled: createAction(`${type}/fulfilled`, (payload: MenuCopies, arg: MenuRequest) => ({
    payload,
    meta: { arg },
  })),
});

export const menuDownload = outcomeOf('pdfs/downloadAllMenus');
export const menuCheck = outcomeOf('pdfs/checkLatestMenus');
