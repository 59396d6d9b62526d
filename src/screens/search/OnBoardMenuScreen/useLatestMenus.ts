import { useEffect, useState } from 'react';

import { getState } from '@/core/store/access';
import { useAppDispatch } from '@/core/store/hooks';
import { MENU_TYPES } from '@/data/menus/state';
import type { MenuLanguage } from '@/data/menus/state';
import { checkLatestMenu, downloadAllMenus } from '@/data/menus/thunks';

/** Only a tag for each document tells whether there is a newer one. */
function hasAllTags(lang: MenuLanguage): boolean {
  const etags = getState().pdfs.onBoardMenu.menuEtags[lang];
  return MENU_TYPES.every(type => etags?.[type]);
}

/** Brings the menus of a language up to date each time the screen opens, and whenever it is asked to. */
export function useLatestMenus(lang: MenuLanguage) {
  const dispatch = useAppDispatch();
  const [attempt, setAttempt] = useState(1);
  const [failed, setFailed] = useState<string>();
  const current = `${lang} ${attempt}`;

  useEffect(() => {
    const bring = hasAllTags(lang) ? checkLatestMenu : downloadAllMenus;
    void dispatch(bring({ lang })).then(({ meta }) => {
      if (meta.requestStatus === 'rejected') setFailed(current);
    });
  }, [dispatch, lang, current]);

  return { hasFailed: failed === current, tryAgain: () => setAttempt(attempt + 1) };
}
