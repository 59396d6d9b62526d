/*
 * Answers the web pages that links in e-mails open, for confirming an address and resetting a
 * password. answerPage picks a handler by method and path, such as "GET confirm", and gives 404 if
 * there is none. A handler turns the link's query, and for a new password also the posted form,
 * into an operation for `ask`, and the page it returns depends on that answer.
 */
import type { Answer, Question } from '../exchange';

type Ask = (operation: string, fields: Record<string, unknown>) => Answer;

const page = (title: string, content: string): Answer => ({
  headers: { 'Content-Type': 'text/html; charset=utf-8' },
  body: `<!doctype html>
<html lang="en">
<meta name="viewport" content="width=device-width">
<title>${title}</title>
<style>
  body { font: 16px/1.5 system-ui; max-width: 24rem; margin: 3rem auto; padding: 0 1rem }
  input, button { font: inherit; display: block; width: 100%; box-sizing: border-box; margin: .5rem 0 1rem; padding: .6rem }
</style>
<h1>${title}</h1>
${content}`,
});

const tell = (isDone: boolean, done: string) =>
  isDone ? page(done, '<p>You can go back to the app.</p>') : page('This link has expired', '');

/**
 * The status has to be given: an answer that leaves it out counts as failed here.
 */
const isDone = ({ status }: Answer) => status === 200;

/** The pages behind the links in the pool's e-mails. */
const pages: Record<string, (question: Question, ask: Ask) => Answer> = {
  'GET confirm': ({ query }, ask) =>
    tell(
      isDone(
        ask('ConfirmSignUp', {
          Username: query.get('email'),
          ConfirmationCode: query.get('code'),
        }),
      ),
      'Your e-mail address is confirmed',
    ),
  'GET reset': () =>
    page(
      'Choose a new password',
      `<form method="post">
  <label>New password, at least 8 characters
    <input name="password" type="password" autocomplete="new-password" minlength="8" required>
  </label>
  <button>Save</button>
</form>`,
    ),
  'POST reset': ({ query, body }, ask) =>
    tell(
      isDone(
        ask('ConfirmForgotPassword', {
          Username: query.get('email'),
          ConfirmationCode: query.get('code'),
          Password: new URLSearchParams(body).get('password'),
        }),
      ),
      'Your password is changed',
    ),
};

/**
 * The reset form names no action, so browsers post it to the page's own address, where the query
 * still has the e-mail address and code.
 */
export const answerPage = (question: Question, ask: Ask): Answer =>
  pages[`${question.method} ${question.path}`]?.(question, ask) ?? { status: 404 };
