import { useState } from 'react';

import { useIsCovered } from '@/core/navigation/visibility';
import { useAnnouncement } from '@/platform/useAnnouncement';

/**
 * Reads out what has appeared on an open screen, once the traveller sees it. All of it at once, since
 * an iPhone breaks off one text for the next.
 */
export function useSpokenNews(texts: string[]): void {
  const isCovered = useIsCovered();
  const [told, setTold] = useState({ texts: [] as string[], news: '' });
  if (!isCovered && texts.join() !== told.texts.join()) {
    const news = texts.filter(text => !told.texts.includes(text)).join('. ');
    setTold({ texts, news });
  }
  useAnnouncement(told.news, told);
}
