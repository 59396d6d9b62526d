import { useEffect } from 'react';

import type { BackPress } from './backPress';

const isGuarded = () => window.history.state?.guards === 'the app';

/** Adds a history entry for the back button to use up, so that it doesn't leave the app. */
const guard = () => {
  if (!isGuarded()) window.history.pushState({ guards: 'the app' }, '');
};

/** The uppermost sheet or alert, since each is added at the end of the page. */
const findDialog = () => [...document.querySelectorAll('dialog[open], [aria-modal="true"]')].at(-1);

/** They know Escape already. Some listen to the key going down, others to it coming up. */
function pressEscape(dialog: Element): void {
  for (const type of ['keydown', 'keyup']) {
    dialog.dispatchEvent(new KeyboardEvent(type, { key: 'Escape', bubbles: true }));
  }
}

/** Makes the browser's back button and Escape work like a phone's back button. */
export const useBrowserBack = (backPress: BackPress, goBack: () => void) => {
  useEffect(() => {
    guard();

    const onPopState = () => {
      const dialog = findDialog();
      if (dialog) {
        guard();
        return pressEscape(dialog);
      }
      if (backPress === 'leaves the app') return window.history.back();
      guard();
      if (backPress === 'goes back') goBack();
    };
    const onKeyDown = ({ key, isComposing }: KeyboardEvent) => {
      // While a character is being composed, Escape only cancels that.
      if (key !== 'Escape' || isComposing || findDialog()) return;
      if (backPress === 'goes back') goBack();
    };
    window.addEventListener('popstate', onPopState);
    // Text fields don't pass their key events on, so this listens before they get them.
    window.addEventListener('keydown', onKeyDown, { capture: true });
    return () => {
      window.removeEventListener('popstate', onPopState);
      window.removeEventListener('keydown', onKeyDown, { capture: true });
    };
  }, [backPress, goBack]);
};
