import { useEffect } from 'react';
import type { RefObject } from 'react';
import type { ScrollView, ScrollViewProps } from 'react-native';

/**
 * `maintainVisibleContentPosition`, which the browser's `ScrollView` lacks: what is visible stays
 * where it is when something above it appears or goes.
 */
export function useKeptPosition(
  scrollView: RefObject<ScrollView | null>,
  wanted: ScrollViewProps['maintainVisibleContentPosition'],
): void {
  const firstIndex = wanted?.minIndexForVisible;
  useEffect(() => {
    const page = scrollView.current?.getScrollableNode() as HTMLElement | undefined;
    const content = page?.firstElementChild;
    if (!page || !content || firstIndex === undefined) return;

    let kept: { item: HTMLElement; top: number; scrollTop: number } | undefined;
    const findVisible = () => {
      const item = ([...content.children] as HTMLElement[])
        .slice(firstIndex)
        .find(({ offsetTop, offsetHeight }) => offsetTop + offsetHeight > page.scrollTop);
      kept = item && { item, top: item.offsetTop, scrollTop: page.scrollTop };
    };
    // Called before the new size is painted. A page that was scrolled in the same frame stays there.
    const sizes = new ResizeObserver(() => {
      if (kept?.scrollTop === page.scrollTop) page.scrollTop += kept.item.offsetTop - kept.top;
      findVisible();
    });

    // Some browsers do the same, but not at the top of the page.
    page.style.setProperty('overflow-anchor', 'none');
    sizes.observe(content);
    page.addEventListener('scroll', findVisible);
    return () => {
      sizes.disconnect();
      page.removeEventListener('scroll', findVisible);
    };
  }, [scrollView, firstIndex]);
}
