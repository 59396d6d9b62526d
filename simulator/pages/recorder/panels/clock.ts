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
  return new Date(time - date.getTimezoneOffset() * 60_000).toISOString().slice(0, 16);
}

export function drawClock({ clockOffset }: WorldDescription): HTMLElement[] {
  const field = draw('input', {
    id: 'clock',
    type: 'datetime-local',
    ariaLabel: 'Time in the app',
    value: toFieldValue(Date.now() + clockOffset),
    onchange: () => {
      const chosen = new Date(field.value).getTime();
      if (!Number.isNaN(chosen)) changeWorld({ clockOffset: chosen - Date.now() });
    },
  });
  const buttons = Object.entries(steps).map(([title, step]) =>
    draw(
      'button',
      {
        id: `clock${step}`,
        type: 'button',
        onclick: () => changeWorld({ clockOffset: clockOffset + step }),
      },
      title,
    ),
  );
  const back = draw(
    'button',
    {
      id: 'clock-now',
      type: 'button',
      disabled: clockOffset === 0,
      onclick: () => changeWorld({ clockOffset: 0 }),
    },
    'Back to the real time',
  );
  return [field, draw('div', { className: 'buttons four' }, ...buttons), back];
}
