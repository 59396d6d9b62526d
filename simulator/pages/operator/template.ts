/*
 * Builds complete HTML pages as text. `drawPage` is the general frame, which the partner's page
 * uses too, and `writePage` fills it for the operator's site. There it adds an empty `output`, a
 * list of the request's headers and an empty `#auth-data`, which the attached script looks up by
 * these names and fills in the browser. Renaming one of them here means changing the script as
 * well.
 */
import type { Answer, Question } from '../../exchange';
import { writeScript } from '../../pages';
import { html, Html } from '../html';

/**
 * Checkbox rows have the class `choice`. The rule for full-width fields leaves them out with
 * `:not(.choice)`, since it is more specific than `.choice input` and would otherwise stretch the
 * checkboxes. Header values can be long and without spaces, so `dd` may break anywhere.
 */
const style = new Html(`<style>
  body { margin: 0; font: 16px/1.5 system-ui, sans-serif; color: #1d2433; background: #fff }
  header { padding: 16px; background: #eef3fb; color: #00286a }
  h1 { margin: 0; font-size: 22px; line-height: 1.25 }
  header p { margin: 4px 0 0 }
  main { padding: 16px }
  main > :first-child { margin-top: 0 }
  ul { padding: 0; list-style: none }
  li { padding: 12px 0; border-bottom: 1px solid #d6dde8 }
  nav a { display: flex; align-items: center; min-height: 48px; border-bottom: 1px solid #d6dde8; color: #0d57cc; text-decoration: none }
  fieldset { margin: 0 0 16px; padding: 0; border: 0 }
  legend { padding: 0; font-weight: 600 }
  fieldset p { margin: 0 0 8px; color: #56606f }
  label { display: block; margin: 12px 0 }
  .choice { display: flex; align-items: center; gap: 12px; min-height: 44px; margin: 0 }
  .choice input { width: 20px; height: 20px }
  select, label:not(.choice) input { box-sizing: border-box; display: block; width: 100%; height: 48px; margin-top: 4px; padding: 0 12px; border: 1px solid #8792a3; border-radius: 8px; background: #fff; font: inherit; color: inherit }
  button { width: 100%; min-height: 48px; margin-top: 8px; border: 0; border-radius: 8px; background: #ffc305; font: inherit; font-weight: 600; color: #000 }
  button.quiet { border: 1px solid #8792a3; background: #fff; text-align: start; padding: 0 12px }
  output { display: block; min-height: 24px; margin-top: 12px }
  details { margin: 0 16px 24px; font-size: 13px; color: #56606f }
  summary { min-height: 44px; line-height: 44px }
  dt { font-weight: 600 }
  dd { margin: 0 0 8px; overflow-wrap: anywhere }
</style>`);

/**
 * Takes a pair from `Object.entries`. `String` makes any value printable: a list of "a" and "b"
 * shows as "a,b".
 */
const drawHeader = ([name, value]: [string, unknown]) =>
  html`<dt>${name}</dt>
    <dd>${String(value)}</dd>`;

/**
 * The script is placed last in the body, so the elements of `body` and `details` exist already
 * when it runs. The title is used twice, for the document and for the heading.
 */
type PageParts = {
  title: string;
  subtitle: string;
  body: Html;
  /** Folded away at the bottom, for whoever tests the app. */
  details: { summary: string; body: Html };
  /** A script element, from `writeScript`. */
  script: string;
};

/** A page as it is shown inside the app. */
export const drawPage = ({ title, subtitle, body, details, script }: PageParts): string =>
  html`<!doctype html>
    <html lang="en">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <title>${title}</title>
        ${style}
      </head>
      <body>
        <header>
          <h1>${title}</h1>
          <p>${subtitle}</p>
        </header>
        <main>${body}</main>
        <details>
          <summary>${details.summary}</summary>
          ${details.body}
        </details>
        ${new Html(script)}
      </body>
    </html>`.toString();

/**
 * The body may be plain text or markup, as both are put into an `html` template. Without a
 * subtitle the header keeps an empty paragraph, and a missing status is passed on as undefined.
 */
type Content = { title: string; subtitle?: string; body: Html | string; status?: number };

/**
 * A page of the operator's site. At the bottom it can show what the app has sent with the request.
 */
export const writePage = (
  { title, subtitle = '', body, status }: Content,
  { headers }: Question,
): Answer => ({
  status,
  body: drawPage({
    title,
    subtitle,
    body: html`${body}<output></output>`,
    details: {
      summary: 'What the app sent',
      body: html`<dl>
        ${Object.entries(headers).map(drawHeader)}
        <dt>_authData</dt>
        <dd id="auth-data"></dd>
      </dl>`,
    },
    script: writeScript('operator/script'),
  }),
});
