/** These repeat the colours and spacing of the design system, which can't be imported from here. */
const STYLE = `
.alert {
  box-sizing: border-box; width: min(360px, calc(100% - 48px)); max-height: calc(100% - 48px);
  margin: auto; padding: 0; border: 0; border-radius: 8px; overflow: auto;
  background: #fff; color: #00286a; box-shadow: 0 12px 40px #00286a40;
  font: 16px/24px ABCSocial-Regular, system-ui, sans-serif;
}
.alert::backdrop { background: #00286a99; }
.alert-title {
  margin: 24px 24px 0; font: 18px/24px ABCSocial-Bold, system-ui, sans-serif;
  overflow-wrap: break-word;
}
.alert-message { margin: 8px 24px 0; white-space: pre-line; overflow-wrap: break-word; }
.alert-row, .alert-column { display: flex; gap: 12px; padding: 24px; }
.alert-row { flex-wrap: wrap; }
.alert-column { flex-direction: column; }
.alert-button {
  flex: 1 1 auto; min-width: 120px; min-height: 48px; padding: 8px 16px; cursor: pointer;
  border: 1px solid #00286a; border-radius: 8px; background: #00286a; color: #fff;
  font: 16px/24px ABCSocial-Bold, system-ui, sans-serif;
}
.alert-button.alert-cancel { background: #fff; color: #00286a; }
.alert-button.alert-destructive { border-color: #d73e2c; background: #d73e2c; }
.alert-button:hover { opacity: 0.9; }
.alert-button:focus-visible { outline: 3px solid #106dff; outline-offset: 2px; }
`;

/**
 * Shared by all dialogs of the page, so one style element serves them all. It is never set back:
 * if the element were removed from the head, later dialogs would appear without these rules.
 */
let isAdded = false;

/**
 * showAlert calls this before it builds its dialog, so the rules are in place when the dialog
 * opens. Because the work happens in a call, importing the module doesn't touch the document.
 */
export function addDialogStyle(): void {
  // With two alerts in a row, the first call appends the element and the second returns here.
  if (isAdded) return;
  isAdded = true;
  const style = document.createElement('style');
  style.textContent = STYLE;
  document.head.append(style);
}
