import { useEffect, useState } from 'react';

import { getState } from '@/core/store/access';
import { useAppDispatch } from '@/core/store/hooks';
import { MENU_TYPES } from '@/data/menus/state';
import { checkLatestMenu, downloadAllMenus } from '@/data/menus/thunks';
import type { Language } from '@/localisation';

/** Newer menus can only be detected if every document has a tag. */
function hasAllTags(lang: Language): boolean {
  const etags = getState().pdfs.onBoardMenu.menuEtags[lang];
  return MENU_TYPES.every(type => etags?.[type]);
}

/** Updates the menus of a language when the screen opens, and on request. */
export function useLatestMenus(lang: Language) {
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
