/*
 * Answers for the pages of the operator's site that aren't part of the shop, with placeholder
 * articles that show a title and the address the app opened. `findArticle` looks the address up in
 * a fixed table and leaves unknown ones to its caller. The magazine is a service of its own: it
 * answers every path, with a 404 page for all but one issue.
 */
import type { Answer, Question } from '../../exchange';
import type { Service } from '../../service';
import { html } from '../html';
import { writePage } from '../operator/template';

/** The articles of the operator's site, by the part of the address after the market. */
const articles: Record<string, string> = {
  'travel-info/timetable': 'Live train times',
  'reiseinfo/fahrplan': 'Zugstatus und Fahrplan',
  'voyage/horaires': 'Horaires en direct',
  'reisinformatie/dienstregeling': 'Actuele treintijden',
  'travel-info/travel-updates': 'Travel updates',
  'cookies-and-personal-data': 'Cookies and personal data',
  'utilisation-des-cookies': 'Utilisation des cookies',
  'ons-cookiebeleid': 'Ons cookiebeleid',
  'cookies-personenbezogene-daten': 'Cookies und personenbezogene Daten',
  'privacy-policy': 'Privacy policy',
  'confidentialite-des-donnees': 'Confidentialité des données',
  privacybeleid: 'Privacybeleid',
  datenschutzpolitik: 'Datenschutzerklärung',
  'about-corvanta/corvanta-verdel-join-forces': 'Corvanta and Verdel join forces',
  'a-propos-dcorvanta/union-corvanta-et-verdel': 'Corvanta et Verdel s’unissent',
  'over-corvanta/corvanta-verdel-gaan-samen': 'Corvanta en Verdel gaan samen',
  'ueber-corvanta/corvanta-und-verdel-vereinen-kraefte': 'Corvanta und Verdel vereinen Kräfte',
};

/**
 * The path is kept without its leading slash, so the text adds one.
 */
const writeArticle = (title: string, subtitle: string, question: Question): Answer => {
  const body = html`<p>
    The simulator has no text for this article. The app opened it at
    <strong>/${question.path}</strong>.
  </p>`;
  return writePage({ title, subtitle, body }, question);
};

/** The article at this address, if there is one. */
export function findArticle(question: Question): Answer | undefined {
  // For "uk-en/travel-info/timetable" the market is "uk-en" and the article
  // "travel-info/timetable". An address without a market doesn't match and leaves the article
  // empty, which has no title in the table.
  const [, market, article = ''] = /^(\w\w-\w\w)\/(.+)$/.exec(question.path) ?? [];
  const title = articles[article];
  // The market appears in the subtitle only. An article is found under any market, whatever its
  // language.
  return title && market ? writeArticle(title, `Market ${market}`, question) : undefined;
}

/** The on-board magazine has its own site. */
export const magazinePages: Service = question =>
  question.path === 'issues/winter-2023/tessarine'
    ? writeArticle('Tessarine', 'The magazine on board, winter 2023', question)
    : writePage({ title: 'No such issue', body: '', status: 404 }, question);
