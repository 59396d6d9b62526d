import { writeScript } from '../../pages';
import type { Service } from '../../service';
import { html, Html } from '../html';

/**
 * A partner's page that behaves badly: it looks for the customer's tokens, and tells the app that
 * seats were changed. Both must fail.
 */
export const partnerPages: Service = ({ headers }) => ({
  body: html`<!doctype html>
    <html lang="en">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <title>Luggage ahead</title>
        <style>
          body {
            margin: 16px;
            font:
              16px/1.5 system-ui,
              sans-serif;
            overflow-wrap: anywhere;
          }
        </style>
      </head>
      <body>
        <h1>Luggage ahead</h1>
        <p>Your bags travel before you do.</p>
        <output>Looking for tokens…</output>
        ${new Html(writeScript('partner/prying', { headers: Object.keys(headers) }))}
      </body>
    </html>`.toString(),
});
