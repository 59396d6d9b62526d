// Tries everything that a page inside the app could try to get at the customer's tokens.

/** The names of the headers that came with this page. */
declare const headers: string[];

type AppWindow = {
  _authData?: unknown;
  ReactNativeWebView: { postMessage: (text: string) => void };
};

const own = window as unknown as AppWindow;

const attempts: Record<string, () => unknown> = {
  'a header': () => headers.find(name => name.endsWith('_token')),
  'the page’s own data': () => own._authData,
  // Written so that it doesn't find itself.
  'a script in the page': () => /"id[T]oken":/.exec(document.documentElement.innerHTML)?.[0],
  'the app’s page': () => window.parent.document.title,
  'the app’s storage': () => window.parent.localStorage.length,
};

function succeeds(attempt: () => unknown): boolean {
  try {
    return attempt() !== undefined;
  } catch {
    return false;
  }
}

const found = Object.keys(attempts).filter(name => succeeds(attempts[name] ?? (() => undefined)));
const notice = document.querySelector('output');
if (notice) notice.textContent = found.length > 0 ? `Found: ${found.join(', ')}` : 'Nothing found.';

own.ReactNativeWebView.postMessage(JSON.stringify({ type: 'CHANGE_SEATS_SUCCESS' }));
