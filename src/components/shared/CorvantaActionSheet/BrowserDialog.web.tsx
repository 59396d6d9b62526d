import { useEffect, useRef, useState } from 'react';

/** Gives the browser's dialog around it a name, and takes the keyboard there until it closes. */
export function BrowserDialog({ name }: { name?: string }) {
  const mark = useRef<HTMLSpanElement>(null);
  // Asked before the dialog is in the page, since a field in it may take the focus at once.
  const [opener] = useState(() => document.activeElement);

  useEffect(() => {
    const dialog = findDialog(mark.current);
    if (dialog) dialog.ariaLabel = name ?? null;
  }, [name]);

  useEffect(() => {
    const dialog = findDialog(mark.current);
    // A field that asks for the focus by itself keeps it; the hidden backdrop doesn't.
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

/** A sheet that goes lets the page scroll, but in this app only screens do. */
function letPageStandStill() {
  for (const { style } of [document.body, document.documentElement]) {
    style.removeProperty('overflow-y');
  }
}
