import { choice, draw } from '../draw';
import type { WorldDescription } from '../world';

/** The choices on this page. They are kept when the panel is redrawn. */
let chosen: string | undefined;

/** Copies the text when pressed. */
const copyable = (id: string, text: string) => {
  const button = draw(
    'button',
    {
      id,
      type: 'button',
      className: 'copy',
      title: 'Copy',
      onclick: () => void navigator.clipboard.writeText(button.innerText),
    },
    text,
  );
  return button;
};

/** The customers that can sign in. */
export function drawCustomers({ customers: { emails, password } }: WorldDescription) {
  chosen ??= Object.keys(emails)[0] ?? '';
  const email = copyable('customer-email', emails[chosen] ?? '');
  const titles = Object.fromEntries(Object.keys(emails).map(title => [title, title]));
  const choose = (title: string) => {
    chosen = title;
    email.innerText = emails[title] ?? '';
  };
  return [
    choice('customer', 'Customer', titles, chosen, choose),
    draw('div', { className: 'note' }, email, copyable('customer-password', password)),
    draw(
      'p',
      { className: 'note' },
      'Scenarios such as “Arrived” are for the two customers with one trip.',
    ),
  ];
}
