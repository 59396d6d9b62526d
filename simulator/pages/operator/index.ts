/*
 * Serves the operator's website, where a booking can be viewed and changed. Market home pages,
 * articles and the shop are tried first and need no login here. For the remaining addresses the
 * path selects a page, and the token in the cookie must lead to the booking in the address. A GET
 * request draws the page, and other methods run its change, store the new booking in the shared
 * record and return messages for the app as JSON.
 */
import { INBOUND, OUTBOUND } from '@/data/bookings/constants';

import { makeBookings } from '../../bookings';
import type { BookingRecord } from '../../bookings';
import { makeBookingAccess } from '../../bookings/access';
import { isRecord, json, readJson } from '../../exchange';
import type { Answer, Question } from '../../exchange';
import type { Service } from '../../service';
import { readCookie } from '../../webView/cookies';
import type { World } from '../../world';
import { answerShop } from '../shop';
import { findArticle } from '../site';
import { dashboard } from './dashboard';
import { exchange } from './exchange';
import type { FormAnswer } from './formAnswer';
import { meals } from './meals';
import type { BookingPage, Visit } from './page';
import { refund } from './refund';
import { seats } from './seats';
import { writePage } from './template';
import { upgrade } from './upgrade';

/** By the part of the address that follows the booking reference. */
const pages: Record<string, BookingPage> = {
  '': dashboard,
  seats,
  meals,
  upgrade,
  exchange,
  refund,
};

/**
 * In "nl-en/manage-booking/ABC123/seats/inbound" the groups are "ABC123", "seats" and "inbound".
 * The last two are optional, and without a name the dashboard opens.
 */
const ADDRESS = /^[\w-]+\/manage-booking\/(\w+)(?:\/(\w+))?(?:\/(\w+))?$/;

/** The booking that the app has opened, according to the token in the cookie. */
function findRecord({ headers }: Question, world: World): BookingRecord | undefined {
  // The cookie contains JSON with the token that the gateway gave out at login. The token leads to
  // a reference, and the reference to the record.
  const login = readJson(readCookie(headers.cookie, 'cvBookingLogin') ?? '');
  const token = isRecord(login) ? String(login.accessToken) : '';
  return world.part(makeBookings).get(world.part(makeBookingAccess).get(token) ?? '');
}

function answerForBooking(
  record: BookingRecord,
  page: BookingPage,
  visit: Visit,
  question: Question,
): Answer {
  const { booking } = visit;
  if (question.method === 'GET') {
    const subtitle = `Booking ${booking.reference}`;
    return writePage({ title: page.title, subtitle, body: page.draw(visit) }, question);
  }
  // A text as outcome is a problem to show to the traveller, and the booking then stays as it was.
  // Pages without `change` get the text given here.
  const outcome =
    page.change?.(visit, new URLSearchParams(question.body)) ?? 'Nothing to send here.';
  if (typeof outcome === 'string') return json({ problem: outcome } satisfies FormAnswer);

  // Replaces the booking inside the record instead of the record itself, so whoever looks it up
  // later gets the new one.
  record.booking = outcome.booking;
  const data = { pnr: booking.reference, surname: booking.customer?.lastName };
  return json({ messages: outcome.messages.map(type => ({ type, data })) } satisfies FormAnswer);
}

/**
 * Two characters, a hyphen and two more, as in "nl-en", with nothing after them.
 */
const MARKET_HOME = /^\w\w-\w\w$/;

/** The operator's pages for changing bookings. All other services see the changes. */
export const operatorPages: Service = (question, world) => {
  if (MARKET_HOME.test(question.path)) {
    return writePage({ title: 'Corvanta', body: 'Where would you like to go?' }, question);
  }
  const article = findArticle(question);
  if (article) return article;
  const bought = answerShop(question, world);
  if (bought) return bought;
  const [, reference, name = '', direction] = ADDRESS.exec(question.path) ?? [];
  const page = pages[name];
  if (!reference || !page) {
    const body = 'There is nothing at this address.';
    return writePage({ title: 'Page not found', body, status: 404 }, question);
  }
  const record = findRecord(question, world);
  // Covers both a visitor without a known token and one whose token belongs to another booking.
  if (record?.booking.reference !== reference) {
    const body = 'Open this page from your booking in the app.';
    return writePage({ title: 'Please log in', body, status: 401 }, question);
  }
  // Any direction other than inbound counts as outbound, also on pages that have no direction in
  // their address.
  const visit = {
    booking: record.booking,
    direction: direction === INBOUND ? INBOUND : OUTBOUND,
    query: question.query,
    now: world.now(),
  } as const;
  return answerForBooking(record, page, visit, question);
};
