import { useEffect, useRef, useState } from 'react';

/** Labels the dialog around it, moves the focus there, and returns it when the dialog closes. */
export function BrowserDialog({ name }: { name?: string }) {
  const mark = useRef<HTMLSpanElement>(null);
  // Read before the dialog is mounted, since a field in it may take the focus at once.
  const [opener] = useState(() => document.activeElement);

  useEffect(() => {
    const dialog = findDialog(mark.current);
    if (dialog) dialog.ariaLabel = name ?? null;
  }, [name]);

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
