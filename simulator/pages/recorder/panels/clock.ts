/*
 * Draws the controls for the app's time, which is stored as an offset in milliseconds from the
 * real time. The field, the steps and the reset all end in the inner `setClock`, which sends the
 * new offset to the world.
 */
import { draw } from '../draw';
import { changeWorld } from '../world';
import type { WorldDescription } from '../world';

const HOUR_MS = 3_600_000;
const steps = {
  '−1 day': -24 * HOUR_MS,
  '−1 hour': -HOUR_MS,
  '+1 hour': HOUR_MS,
  '+1 day': 24 * HOUR_MS,
};

/** The format of the browser's date field: local time without a time zone. */
function toFieldValue(time: number): string {
  const date = new Date(time);
  // `toISOString` writes UTC, so the time is shifted first. Two hours ahead of UTC the browser's
  // offset is −120, and 10:00 UTC becomes 12:00.
  return new Date(time - date.getTimezoneOffset() * 60_000).toISOString().slice(0, 16);
}

export function drawClock({ clockOffset: offset }: WorldDescription): HTMLElement[] {
  // Kept locally so that quick presses add up before a redraw: twice "+1 hour" gives 7,200,000.
  let clockOffset = offset;
  const setClock = (chosen: number) => {
    clockOffset = chosen;
    changeWorld({ clockOffset });
  };

  const shown = toFieldValue(Date.now() + clockOffset);
  const field = draw('input', {
    id: 'clock',
    type: 'datetime-local',
    ariaLabel: 'Time in the app',
    value: shown,
    // Browsers report a change after each digit, but the time is only complete at the end.
    onblur: () => {
      const chosen = new Date(field.value).getTime();
      // An untouched field is skipped, because it lacks the seconds and would shift the clock.
      if (field.value !== shown && !Number.isNaN(chosen)) setClock(chosen - Date.now());
    },
    onkeydown: ({ key }) => {
      if (key === 'Enter') field.blur();
    },
  });
  const buttons = Object.entries(steps).map(([title, step]) =>
    draw(
      'button',
      { id: `clock${step}`, type: 'button', onclick: () => setClock(clockOffset + step) },
      title,
    ),
  );
  const back = draw(
    'button',
    { id: 'clock-now', type: 'button', disabled: clockOffset === 0, onclick: () => setClock(0) },
    'Back to the real time',
  );
  return [field, draw('div', { className: 'buttons four' }, ...buttons), back];
}
