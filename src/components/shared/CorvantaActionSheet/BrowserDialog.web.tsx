import { useEffect, useRef, useState } from 'react';

/** Names the dialog around it after its first heading, moves the focus there, and returns it when the dialog closes. */
export function BrowserDialog() {
  const mark = useRef<HTMLSpanElement>(null);
  // Read before the dialog is mounted, since a field in it may take the focus at once.
  const [opener] = useState(() => document.activeElement);

  useEffect(() => {
    const dialog = findDialog(mark.current);
    if (dialog) dialog.ariaLabel = dialog.querySelector('h1, h2, h3')?.textContent ?? null;
  });

  useEffect(() => {
    const dialog = findDialog(mark.current);
    // A field that has focused itself keeps the focus, the hidden backdrop doesn't.
    if (!dialog || dialog.querySelector(':focus:not([aria-hidden=true])')) return;
    dialog.tabIndex = -1;
    dialog.focus();
  }, []);

  useEffect(
    () => () => {
      if (opener instanceof HTMLElement) opener.focus({ preventScroll: true });
    },
    [opener],
  );

  useEffect(() => letPageStandStill, []);

  return <span ref={mark} hidden />;
}

const findDialog = (part: HTMLElement | null) => part?.closest<HTMLElement>('[aria-modal]');

/**
 * The library makes the page scrollable when a sheet closes, but in this app only screens scroll.
 */
function letPageStandStill() {
  for (const { style } of [document.body, document.documentElement]) {
    style.removeProperty('overflow-y');
  }
}
