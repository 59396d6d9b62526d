/*
 * Routes the shop's addresses to their pages. `answerShop` tries the search and the fare finder,
 * then the tickets for points, and leaves the rest to `answerStep`, which returns undefined if
 * nothing fits. Throughout, GET draws a page, and any other method counts as a submitted form that
 * is answered with JSON. An order's number in the address ties the later steps to the stored
 * order.
 */
import { json } from '../../exchange';
import type { Answer, Question } from '../../exchange';
import type { World } from '../../world';
import type { FormAnswer } from '../operator/formAnswer';
import { writePage } from '../operator/template';
import { booked } from './booked';
import { drawFares, searchFare } from './fares';
import { makeOrders } from './orders';
import type { Step } from './page';
import { payment } from './payment';
import { choosePointsTicket, drawPointsTickets, isPointsPage } from './pointsTickets';
import { readSearch } from './search';
import { nameRoute } from './texts';
import { chooseTrains, drawTrains } from './trains';
import { travellers } from './travellers';

/** The steps after choosing the trains, by the end of the address. */
const steps: Record<string, Step> = { travellers, payment, booked };

function answerStep(question: Question, world: World): Answer | undefined {
  // The path has no leading slash. One that ends in `/order/123456/payment` gives the number
  // 123456 and the step `payment`. Without a match both are empty, no order is found and the
  // answer is undefined.
  const [, market, number = '', name = ''] =
    /^(\w\w-\w\w)\/order\/(\d+)\/(\w+)$/.exec(question.path) ?? [];
  const order = world.part(makeOrders).get(number);
  const step = steps[name];
  if (!order || !step) return undefined;

  const address = (next: string) => `/${market}/order/${number}/${next}`;
  const place = { order, address, world };
  if (question.method === 'GET') {
    const subtitle = nameRoute(order.search);
    return writePage({ title: step.title, subtitle, body: step.draw(place) }, question);
  }
  // A step without `send`, such as `booked`, answers with this text. Any text, this one included,
  // is sent as a `problem`.
  const outcome = step.send?.(place, new URLSearchParams(question.body)) ?? 'Nothing to send here.';
  return json((typeof outcome === 'string' ? { problem: outcome } : outcome) satisfies FormAnswer);
}

/** The operator's shop, from the search to the booking, and the fare finder. */
export function answerShop(question: Question, world: World): Answer | undefined {
  const [, market = '', page] =
    /^(\w\w-\w\w)\/(search|find-lowest-fares)$/.exec(question.path) ?? [];
  const isOpening = question.method === 'GET';
  if (page === 'search') {
    const search = readSearch(market, question.query);
    if (!isOpening) return json(chooseTrains(search, question, world));
    // The search can be missing, and the page is then drawn without a subtitle.
    const subtitle = search && nameRoute(search);
    return writePage(
      { title: 'Choose your trains', subtitle, body: drawTrains(search, world) },
      question,
    );
  }
  // After the search was handled above, the fare finder is the one page that the pattern leaves.
  if (page) {
    if (!isOpening) return json(searchFare(market, question));
    const body = drawFares(market, question, world);
    return writePage({ title: 'Our lowest fares', body }, question);
  }
  if (isPointsPage(question)) {
    if (!isOpening) return json(choosePointsTicket(question, world));
    const body = drawPointsTickets(question, world);
    return writePage({ title: 'Tickets for your points', body }, question);
  }
  return answerStep(question, world);
}
