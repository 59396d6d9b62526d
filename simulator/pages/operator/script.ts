// Runs at the end of each page of the operator: shows the tokens that the app has handed over, and
// sends the form of a booking page.
import type { FormAnswer } from '.';

type AppWindow = {
  _authData?: unknown;
  ReactNativeWebView: { postMessage: (message: string) => void };
};

const own = window as unknown as AppWindow;

const handedOver = document.querySelector('#auth-data');
if (handedOver) handedOver.textContent = JSON.stringify(own._authData) ?? 'nothing';

async function sendForm(form: HTMLFormElement): Promise<void> {
  const body = new URLSearchParams(
    [...new FormData(form)].map(([name, value]) => [
      name,
      typeof value === 'string' ? value : value.name,
    ]),
  );
  const answer = await fetch(window.location.href, { method: 'POST', body });
  const { problem, messages = [] } = (await answer.json()) as FormAnswer;
  const notice = document.querySelector('output');
  if (notice) notice.textContent = problem ?? 'Done.';
  for (const message of messages) {
    own.ReactNativeWebView.postMessage(JSON.stringify(message));
  }
}

document.addEventListener('submit', event => {
  event.preventDefault();
  if (event.target instanceof HTMLFormElement) void sendForm(event.target);
});
