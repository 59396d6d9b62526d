import { choice, draw } from '../draw';
import { getApp } from '../phone';
import type { WorldDescription } from '../world';

type Way = NonNullable<Parameters<Window['openScreen']>[2]>;

const ways: Record<Way, string> = { push: 'Next screen', sheet: 'Sheet', modal: 'Modal' };

/**
 * The choices on this page. They are kept when the panel is redrawn. The first screen opens for
 * everybody, and adds the booking to the app, so that other screens can show it too.
 */
let screen = 'BookingConfirmationScreen';
let way: Way = 'push';
let properties = '{ "pnr": "NWTC42", "lastName": "Whitcombe" }';

/** Opens any screen of the app by name. */
export function drawScreens({ screens }: WorldDescription): HTMLElement[] {
  const app = getApp();
  if (!app) return [];

  const outcome = draw('p', { className: 'note', role: 'status' });
  const open = async () => {
    const passProps = JSON.parse(properties || '{}') as object;
    await app.openScreen(screen, passProps, way);
  };
  const field = draw('input', {
    id: 'screen-properties',
    ariaLabel: 'What the screen is opened with, as JSON',
    value: properties,
    oninput: () => (properties = field.value),
  });
  const names = Object.fromEntries([...screens].sort().map(name => [name, name]));
  return [
    choice('screen', 'Name', names, screen, name => (screen = name)),
    choice('screen-way', 'As', ways, way, name => (way = name as Way)),
    field,
    draw(
      'button',
      {
        id: 'screen-open',
        type: 'button',
        onclick: () => {
          outcome.textContent = '';
          open().catch((error: unknown) => (outcome.textContent = String(error)));
        },
      },
      'Open',
    ),
    outcome,
  ];
}
