// Tries everything that a page inside the app could do to get the customer's tokens.

/** The names of the headers that the page was requested with. */
declare const headers: string[];

type App = { postMessage: (text: string) => void };

type AppWindow = {
  _authData?: unknown;
  ReactNativeWebView?: App;
  webkit?: { messageHandlers: { ReactNativeWebView?: App } };
};

const own = window as unknown as AppWindow;

const attempts: Record<string, () => unknown> = {
  'a header': () => headers.find(name => name.endsWith('_token')),
  'the page’s own data': () => own._authData,
  // Split, so that the search doesn't find this script itself.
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

const app = own.ReactNativeWebView ?? own.webkit?.messageHandlers.ReactNativeWebView;
app?.postMessage(JSON.stringify({ type: 'CHANGE_SEATS_SUCCESS' }));
