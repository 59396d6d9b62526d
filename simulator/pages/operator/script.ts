// Runs at the end of each operator page. Shows the tokens that the app has passed on, and submits
// the form of a booking page.
import type { FormAnswer } from './formAnswer';

type App = { postMessage: (message: string) => void };

type AppWindow = {
  _authData?: { accessToken: string } | null;
  ReactNativeWebView?: App;
  webkit?: { messageHandlers: { ReactNativeWebView?: App } };
};

const own = window as unknown as AppWindow;

/** On iPhones a page with Apple Pay has only the second. */
const app = own.ReactNativeWebView ?? own.webkit?.messageHandlers.ReactNativeWebView;

const handedOver = document.querySelector('#auth-data');
if (handedOver) handedOver.textContent = JSON.stringify(own._authData) ?? 'nothing';

/** A private page has no cookie that says who is signed in, so its form contains the token. */
for (const field of document.querySelectorAll<HTMLInputElement>('input[name=accessToken]')) {
  field.value = own._authData?.accessToken ?? '';
}

/** The app decides which addresses its web view opens, so pages navigate through links. */
function goTo(address: string): void {
  const link = document.body.appendChild(document.createElement('a'));
  link.href = address;
  link.click();
}

async function sendForm(form: HTMLFormElement, submitter: HTMLElement | null): Promise<FormAnswer> {
  const body = new URLSearchParams(
    [...new FormData(form, submitter)].map(([name, value]) => [
      name,
      typeof value === 'string' ? value : value.name,
    ]),
  );
  const answer = await fetch(window.location.href, { method: 'POST', body });
  return (await answer.json()) as FormAnswer;
}

function showOutcome({ problem, messages = [], next }: FormAnswer): void {
  const notice = document.querySelector('output');
  if (notice && !next) notice.textContent = problem ?? 'Done.';
  for (const message of messages) {
    app?.postMessage(JSON.stringify(message));
  }
  if (next) goTo(next);
}

let isSending = false;

/** Ignores further presses until there is a response. */
document.addEventListener('submit', event => {
  event.preventDefault();
  if (isSending || !(event.target instanceof HTMLFormElement)) return;
  isSending = true;
  void sendForm(event.target, event.submitter)
    .catch((): FormAnswer => ({ problem: 'No connection. Try again.' }))
    .then(outcome => {
      isSending = outcome.next !== undefined;
      showOutcome(outcome);
    });
});

for (const { dataset } of document.querySelectorAll<HTMLElement>('[data-message]')) {
  app?.postMessage(dataset.message ?? '');
}
