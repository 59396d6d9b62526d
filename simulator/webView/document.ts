import type { PageQuestion } from '@/platform/webView/simulatedPage';

import type { Answer } from '../exchange';
import { writeScript, writeValue } from '../pages';

/**
 * The app's own script, with the address of the real page. It removes itself from the document,
 * since it can contain the customer's tokens, and pages on a phone can't read it either.
 */
const runAt = (address: string, script = ''): string =>
  `<script>document.currentScript.remove();
(location => {${script.replaceAll('</', '<\\/')}})(new URL(${writeValue(address)}));</script>`;

/** A site's page as a phone's web view would show it, for use in a frame of the app at `app`. */
export function writeDocument(
  page: Answer,
  { source: { uri }, enableApplePay, ...question }: PageQuestion,
  app: string,
): Answer {
  const scripts: Partial<PageQuestion> = enableApplePay ? {} : question;
  const beginning = [
    '<head>',
    `<base href="${uri.replaceAll('"', '%22')}">`,
    writeScript('inApp', { app, enableApplePay }),
    runAt(uri, scripts.injectedJavaScriptBeforeContentLoaded),
  ];
  const body = String(page.body ?? '<!doctype html><html><head></head><body></body></html>')
    .replace('<head>', () => beginning.join('\n'))
    .replace('</body>', () => `${runAt(uri, scripts.injectedJavaScript)}</body>`);
  return { ...page, headers: { 'Content-Type': 'text/html; charset=utf-8' }, body };
}
