/*
 * Draws the contact as the push service sees it, and a small form for sending a notification. The
 * chosen message and audience live in module variables, because the controls are created anew at
 * each redraw.
 */
import { choice, draw } from '../draw';
import { sendNotification } from '../world';
import type { WorldDescription } from '../world';

type Push = WorldDescription['push'];

const switches = {
  NOTIFICATION_JOURNEY_ALERTS: 'Journey alerts',
  NOTIFICATION_OFFERS: 'Offers',
};

/** The choices on this page. They are kept when the panel is redrawn. */
let message = 'delay';
let audience = 'phone';

function drawContact({ contact, audiences }: Push): HTMLElement {
  const { namedUser, locale, attributes, identifiers } = contact;
  // A named user who isn't among the audiences has no title, and `trim` removes the space that is
  // left in front. Without a named user the row says "nobody".
  const customer = namedUser && `${audiences[namedUser] ?? ''} ${namedUser}`.trim();
  const known = {
    Customer: customer ?? 'nobody',
    Language: locale ?? 'not told',
    ...Object.fromEntries(
      Object.entries(switches).map(([name, title]) => [title, attributes[name] ? 'on' : 'off']),
    ),
    Visitor: identifiers.AA_visitorID ?? 'not told',
  };
  return draw(
    'dl',
    { className: 'contact' },
    ...Object.entries(known).flatMap(([name, value]) => [
      draw('dt', {}, name),
      draw('dd', {}, value),
    ]),
  );
}

/** Shows what the push service knows about this phone, and sends notifications to it. */
export function drawPush({ push }: WorldDescription): HTMLElement[] {
  // The variables are read at the press, so choices made after drawing count.
  const send = draw(
    'button',
    { id: 'push-send', type: 'button', onclick: () => sendNotification(message, audience) },
    'Send',
  );
  return [
    drawContact(push),
    choice('push-message', 'Message', push.messages, message, value => (message = value)),
    choice('push-audience', 'To', push.audiences, audience, value => (audience = value)),
    send,
    draw('p', { className: 'note', role: 'status' }, push.outcome),
  ];
}
