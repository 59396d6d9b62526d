import { useEffect } from 'react';

const isGuarded = () => window.history.state?.guards === 'the app';

/** An entry of the history that the back button may use up, so that the app itself stays open. */
const guard = () => {
  if (!isGuarded()) window.history.pushState({ guards: 'the app' }, '');
};

const isDialogOpen = () => document.querySelector('dialog[open], [aria-modal="true"]') !== null;

/** The browser's back button and Escape lead back within the app, as the back button of a phone does. */
export const useBrowserBack = (canGoBack: boolean, goBack: () => void) => {
  useEffect(() => {
    if (canGoBack) guard();

    const onPopState = () => {
      if (!canGoBack) return window.history.back();
      guard();
      goBack();
    };
    const onKeyDown = (event: KeyboardEvent) => {
      if (event.key === 'Escape' && canGoBack && !event.defaultPrevented && !isDialogOpen())
        goBack();
    };
    window.addEventListener('popstate', onPopState);
    window.addEventListener('keydown', onKeyDown);
    return () => {
      window.removeEventListener('popstate', onPopState);
      window.removeEventListener('keydown', onKeyDown);
    };
  }, [canGoBack, goBack]);
};
