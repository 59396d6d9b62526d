/*
 * Replays the recorded push items in list order into one contact and draws it as a definition
 * list, or as a short note while nothing is known.
 */
import type { RecordedItem } from '../../world';
import { draw } from './draw';

/** What the push service knows by now: the last word on each thing that it was told. */
function getPushContact(items: RecordedItem[]): Record<string, unknown> {
  let contact: Record<string, unknown> = {};
  for (const { service, name, data } of items) {
    if (service !== 'push') continue;
    // A reset drops all that was gathered before it, so just the items after it count.
    if (name === 'reset') contact = {};
    else if (name === 'associateIdentifier') {
      const { name: identifier, value } = data as { name: string; value: unknown };
      // A later value for the same identifier replaces the earlier one.
      contact[identifier] = value;
    } else if (name !== 'start') Object.assign(contact, data);
  }
  return contact;
}

export function drawPushContact(items: RecordedItem[]): HTMLElement {
  const known = Object.entries(getPushContact(items));
  if (known.length === 0) return draw('p', { className: 'contact' }, 'No push contact yet.');
  return draw(
    'dl',
    { className: 'contact' },
    ...known.flatMap(([name, value]) => [draw('dt', {}, name), draw('dd', {}, String(value))]),
  );
}
