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

/** After the last button comes the first: left alone, the browser would go on to its own bar. */
function moveFocus(row: HTMLElement, step: number): void {
  const buttons = [...row.querySelectorAll('button')];
  const focused = buttons.findIndex(button => button === document.activeElement);
  buttons.at((focused + step) % buttons.length)?.focus();
}

/** The browser's own modal dialog lies over all layers, hides them from readers and gives the focus back. */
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
  // The backdrop belongs to the dialog; its content leaves no edge of its own to press.
  dialog.addEventListener('click', event => {
    if (event.target === dialog) dismiss();
  });

  document.body.append(dialog);
  dialog.showModal();
};
