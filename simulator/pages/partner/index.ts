import { writeScript } from '../../pages';
import type { Service } from '../../service';
import { html } from '../html';
import { drawPage } from '../operator/template';

/**
 * A partner's page that behaves badly: it looks for the customer's tokens, and tells the app that
 * seats were changed. Both must fail.
 */
export const partnerPages: Service = ({ headers }) => ({
  body: drawPage({
    title: 'Luggage ahead',
    subtitle: 'Your bags travel before you do',
    body: html`<p>Travel with your hands free, from your door to your hotel.</p>
      <ul>
        <li><strong>The day before</strong><br />We collect your bags at home.</li>
        <li><strong>Overnight</strong><br />They travel ahead of you.</li>
        <li><strong>When you arrive</strong><br />They are waiting in your room.</li>
      </ul>`,
    details: {
      summary: 'What this page found of the customer’s tokens',
      body: html`<output>Looking for tokens…</output>`,
    },
    script: writeScript('partner/prying', { headers: Object.keys(headers) }),
  }),
});
