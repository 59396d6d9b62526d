// Sends the form of a booking page, and tells the app what came of it.
import type { FormAnswer } from '.';

type Channel = { ReactNativeWebView: { postMessage: (message: string) => void } };

async function sendForm(form: HTMLFormElement): Promise<void> {
  // The server reads the body as URL parameters, which can only be texts, so a file is represented
  // by its name.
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
  // The app's side of the bridge takes only texts, so each message is sent as JSON.
  for (const message of messages) {
    (window as unknown as Channel).ReactNativeWebView.postMessage(JSON.stringify(message));
  }
}

document.addEventListener('submit', event => {
  // Without this the browser would leave the page to send the form itself.
  event.preventDefault();
  if (event.target instanceof HTMLFormElement) void sendForm(event.target);
});
