/*
 * Lists the answers that are held back, each with a button that releases it by its number; without
 * any, the panel is hidden.
 */
import { draw } from '../draw';
import { letGo } from '../world';
import type { WorldDescription } from '../world';

export function drawHeldAnswers({ held }: WorldDescription): HTMLElement[] {
  return held.map(({ number, service, operation }) =>
    draw(
      'div',
      { className: 'toggle' },
      draw('span', {}, `${operation} of ${service}`),
      draw('button', { type: 'button', onclick: () => letGo(number) }, 'Let go'),
    ),
  );
}
