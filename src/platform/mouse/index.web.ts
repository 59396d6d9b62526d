const LEAST_MOVE_PX = 10;

/** Icons aren't HTML, but stand inside. */
function findPages(place: EventTarget | null): HTMLElement | undefined {
  if (!(place instanceof Element)) return undefined;
  const canTurn =
    place instanceof HTMLElement &&
    place.scrollWidth > place.clientWidth &&
    getComputedStyle(place).scrollSnapType.startsWith('x');
  return canTurn ? place : findPages(place.parentElement);
}

/**
 * The page that was dragged into place. After a short movement the next one in its direction, as
 * after a finger.
 */
function settle(pages: HTMLElement, start: number, isForward: boolean): void {
  const places = [...(pages.firstElementChild?.children ?? [])].map(page => {
    const { offsetLeft, offsetWidth } = page as HTMLElement;
    return offsetLeft + (offsetWidth - pages.clientWidth) / 2;
  });
  const findNearest = (left: number) =>
    places.toSorted((a, b) => Math.abs(a - left) - Math.abs(b - left))[0];
  const { scrollLeft } = pages;
  const nearest = findNearest(scrollLeft);
  const next = isForward
    ? places.find(place => place > scrollLeft)
    : places.findLast(place => place < scrollLeft);
  const left = nearest === findNearest(start) ? next : nearest;
  // The package for browsers gives `scrollTo` another meaning here.
  pages.scroll({ left, behavior: 'smooth' });
}

/** Browsers turn pages by finger, wheel and key. With a mouse, dragging would only select text. */
export function turnPagesByMouse(): void {
  document.addEventListener(
    'pointerdown',
    ({ target, pointerType, pointerId, clientX: startX }) => {
      const pages = pointerType === 'mouse' ? findPages(target) : undefined;
      if (!pages) return;
      const { scrollLeft: start, style } = pages;
      const { scrollSnapType } = style;
      const release = new AbortController();
      let isForward = true;

      const follow = ({ buttons, clientX, movementX }: PointerEvent) => {
        // A menu of the browser can hide that the button was released.
        if (buttons !== 1) return letGo();
        const isDragged = pages.hasPointerCapture(pointerId);
        if (!isDragged && Math.abs(clientX - startX) < LEAST_MOVE_PX) return;
        // Also keeps what lies below the pointer from being pressed.
        pages.setPointerCapture(pointerId);
        window.getSelection()?.empty();
        style.userSelect = 'none';
        style.scrollSnapType = 'none';
        pages.scrollLeft = start + startX - clientX;
        if (movementX !== 0) isForward = movementX < 0;
      };
      const letGo = () => {
        release.abort();
        style.userSelect = '';
        if (pages.hasPointerCapture(pointerId)) settle(pages, start, isForward);
        // Only now, since the browser would jump to a page otherwise.
        style.scrollSnapType = scrollSnapType;
      };

      document.addEventListener('pointermove', follow, release);
      document.addEventListener('pointerup', letGo, release);
      document.addEventListener('pointercancel', letGo, release);
    },
  );
}
