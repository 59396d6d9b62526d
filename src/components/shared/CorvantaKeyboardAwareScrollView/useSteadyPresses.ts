import { useEffect } from 'react';
import type { RefObject } from 'react';
import type { ScrollView } from 'react-native';

const findButton = ({ target }: MouseEvent) =>
  (target as Element).closest<HTMLElement>('[role=button], button');

/**
 * Pressing a button takes the focus from a field, whose error then appears or goes and moves the
 * button away from the pointer. Browsers drop such a press, so it is repeated. Phones keep the focus
 * in the field.
 */
export function useSteadyPresses(scrollView: RefObject<ScrollView | null>): void {
  useEffect(() => {
    const page = scrollView.current?.getScrollableNode() as HTMLElement | undefined;
    if (!page) return;

    let start: MouseEvent | undefined;
    const remember = (event: MouseEvent) => (start = event);
    const repeatDropped = (end: MouseEvent) => {
      const button = start && findButton(start);
      const hasMoved = start?.clientX !== end.clientX || start.clientY !== end.clientY;
      start = undefined;
      if (button && !hasMoved && !button.contains(end.target as Node)) button.click();
    };

    page.addEventListener('mousedown', remember, { capture: true });
    page.addEventListener('click', repeatDropped, { capture: true });
    return () => {
      page.removeEventListener('mousedown', remember, { capture: true });
      page.removeEventListener('click', repeatDropped, { capture: true });
    };
  }, [scrollView]);
}
