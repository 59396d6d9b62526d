import { useEffect } from 'react';

import type { BackPress } from './backPress';

const isGuarded = () => window.history.state?.guards === 'the app';

/** An entry of the history that the back button may use up, so that the app itself stays open. */
const guard = () => {
  if (!isGuarded()) window.history.pushState({ guards: 'the app' }, '');
};

const isDialogOpen = () => document.querySelector('dialog[open], [aria-modal="true"]') !== null;

/** The browser's back button and Escape lead back within the app, as the back button of a phone does. */
export const useBrowserBack = (backPress: BackPress, goBack: () => void) => {
  useEffect(() => {
    if (backPress !== 'leaves the app') guard();

    const onPopState = () => {
      if (backPress === 'leaves the app') return window.history.back();
      guard();
      if (backPress === 'goes back') goBack();
    };
    const onKeyDown = ({ key }: KeyboardEvent) => {
      if (key === 'Escape' && backPress === 'goes back' && !isDialogOpen()) goBack();
    };
    window.addEventListener('popstate', onPopState);
    // Text fields keep their keys to themselves, so Escape is caught on its way to them.
    window.addEventListener('keydown', onKeyDown, { capture: true });
    return () => {
      window.removeEventListener('popstate', onPopState);
      window.removeEventListener('keydown', onKeyDown, { capture: true });
    };
  }, [backPress, goBack]);
};
