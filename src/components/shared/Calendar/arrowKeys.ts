import dayjs from 'dayjs';
import type { KeyboardEvent } from 'react';

import { CALENDAR_DATE_FORMAT } from './constants';

const stepsInDays: Record<string, number> = {
  ArrowLeft: -1,
  ArrowRight: 1,
  ArrowUp: -7,
  ArrowDown: 7,
};

/**
 * Tab moves from month to month, the arrow keys from day to day. With Tab alone a year would take
 * forever.
 */
export function moveByArrows(isStop: boolean) {
  const tabIndex: 0 | -1 = isStop ? 0 : -1;
  return { tabIndex, onKeyDown: focusNextDay };
}

function focusNextDay(event: KeyboardEvent) {
  const step = stepsInDays[event.key];
  if (!step) return;
  event.preventDefault();
  const day = event.currentTarget.getAttribute('data-testid')?.slice(-CALENDAR_DATE_FORMAT.length);
  const next = dayjs(day).add(step, 'day').format(CALENDAR_DATE_FORMAT);
  event.currentTarget
    .closest('[data-testid="calendar"]')
    ?.querySelector<HTMLElement>(`[data-testid$="${next}"]`)
    ?.focus();
}
