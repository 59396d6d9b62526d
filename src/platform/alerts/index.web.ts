import type { AlertButton, ShowAlert } from './contract';
import { addDialogStyle } from './dialogStyle';

function createPart(tag: string, className: string, text: string): HTMLElement {
  const part = document.createElement(tag);
  part.className = className;
  part.textContent = text;
  return part;
}

function createText(dialog: HTMLDialogElement, title: string, message?: string): void {
  const heading = createPart('h2', 'alert-title', title);
  heading.id = `alert-${crypto.getRandomValues(new Uint32Array(1))[0]}`;
  dialog.setAttribute('aria-labelledby', heading.id);
  dialog.append(heading);
  if (!message) return;

  const text = createPart('p', 'alert-message', message);
  text.id = `${heading.id}-message`;
  dialog.setAttribute('aria-describedby', text.id);
  dialog.append(text);
}

function createButton({ text, style = 'default', onPress }: AlertButton, close: () => void) {
  const button = createPart('button', `alert-button alert-${style}`, text);
  button.addEventListener('click', () => {
    close();
    onPress?.();
  });
  return button;
}

/** Tab moves from the last button to the first. Otherwise the focus would leave the page. */
function moveFocus(row: HTMLElement, step: number): void {
  const buttons = [...row.querySelectorAll('button')];
  const focused = buttons.findIndex(button => button === document.activeElement);
  buttons.at((focused + step) % buttons.length)?.focus();
}

/**
 * A native modal dialog covers everything, hides the rest from screen readers and returns the
 * focus.
 */
export const showAlert: ShowAlert = (title, message, buttons = [{ text: 'OK' }], options = {}) => {
  addDialogStyle();
  const dialog = document.createElement('dialog');
  dialog.className = 'alert';
  dialog.setAttribute('role', 'alertdialog');
  const close = () => {
    dialog.close();
    dialog.remove();
  };
  const dismiss = () => {
    if (!options.cancelable) return;
    close();
    options.onDismiss?.();
  };

  createText(dialog, title, message);
  const row = createPart('div', buttons.length > 2 ? 'alert-column' : 'alert-row', '');
  row.append(...buttons.map(button => createButton(button, close)));
  dialog.append(row);

  dialog.addEventListener('keydown', event => {
    if (event.key === 'Escape') {
      event.preventDefault();
      dismiss();
    }
    if (event.key === 'Tab') {
      event.preventDefault();
      moveFocus(row, event.shiftKey ? -1 : 1);
    }
  });
  // A click on the dialog element itself is one on the backdrop, since the content covers the rest.
  dialog.addEventListener('click', event => {
    if (event.target === dialog) dismiss();
  });

  document.body.append(dialog);
  dialog.showModal();
};
