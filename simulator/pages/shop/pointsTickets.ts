/*
 * Sells tickets for points to members. The page lists offers from `getOffers`, and the submitted
 * form is checked against offers worked out anew from the same address. `choosePointsTicket` then
 * stores an order and leads to the travellers step. The points are taken later, when the payment
 * step calls `spendPoints`.
 */
import { getRewardPoints, ledgerOf } from '../../customerIdentity/ledger';
import type { Question } from '../../exchange';
import { getFreeTrains } from '../../timetable';
import type { Train } from '../../timetable';
import { findCustomer } from '../../userPool';
import type { World } from '../../world';
import { html } from '../html';
import type { Html } from '../html';
import type { FormAnswer } from '../operator/formAnswer';
import { toLeg } from './book';
import { getDates, readRoute } from './fares';
import { addOrder, getPoints, makeOrders } from './orders';
import type { Order } from './orders';
import type { Search } from './search';
import { formatDay, nameRoute } from './texts';

/** Each language has its own name for the page. */
const ADDRESS =
  /^(\w\w-\w\w)\/club-corvanta\/(?:corvantatickets|billetscorvanta|corvanta-tickets)$/;

export const isPointsPage = ({ path }: Question): boolean => ADDRESS.test(path);

const TRAINS_ON_SHOW = 8;

type Offer = { search: Search; train: Train };

/**
 * Expects a path that `isPointsPage` has accepted; for another one the market would be empty.
 */
function readJourney({ path, query }: Question) {
  const [, market = ''] = ADDRESS.exec(path) ?? [];
  return { market, ...readRoute(market, query) };
}

/** The cheapest free train of each of the next days. */
function getOffers(question: Question, world: World): Offer[] {
  const journey = readJourney(question);
  return getDates(world)
    .flatMap((date): Offer[] => {
      // On a day without free trains `train` is undefined, and the day is left out below. The cut
      // to eight comes after that, so it counts offers, not days.
      const [train] = getFreeTrains({ ...journey, date }, world).sort(
        (one, other) => one.price - other.price,
      );
      // An offer is for one adult, one way.
      const search = { ...journey, outbound: date, party: ['adult' as const] };
      return train ? [{ train, search: { ...search, isWheelchair: false, pays: 'points' } }] : [];
    })
    .slice(0, TRAINS_ON_SHOW);
}

const drawOffer = ({ search, train }: Offer, index: number) => {
  // The leg is built just for its formatted departure time.
  const { timing } = toLeg(train, search.origin, search.destination, search);
  return html`<label class="choice">
    <input type="radio" name="train" value="${train.departsAt}" ${index === 0 ? 'checked' : ''} />
    ${formatDay(search.outbound)}, ${timing?.departs ?? ''}, ${getPoints(train)} points
  </label>`;
};

export function drawPointsTickets(question: Question, world: World): Html {
  return html`<p>${nameRoute(readJourney(question))}</p>
    <form>
      <input type="hidden" name="accessToken" />
      ${getOffers(question, world).map(drawOffer)}
      <button>Continue</button>
    </form>`;
}

/** Starts the order of the member whose token the app has put into the page. */
export function choosePointsTicket(question: Question, world: World): FormAnswer {
  const form = new URLSearchParams(question.body);
  const customer = findCustomer(form.get('accessToken') ?? '', world);
  if (!customer?.profile?.loyalty) return { problem: 'Sign in as a member to use your points.' };
  // The departure time identifies the train, and is compared as text because form values are
  // texts. A train that is no longer among the offers isn't found, and the member has to choose
  // again.
  const offer = getOffers(question, world).find(
    ({ train }) => String(train.departsAt) === form.get('train'),
  );
  if (!offer) return { problem: 'Choose a train.' };

  const { firstName, lastName, email } = customer;
  // The name is filled in only if both parts are known; otherwise the order starts without names.
  const number = addOrder(world.part(makeOrders), {
    search: offer.search,
    customer,
    outbound: offer.train,
    names: firstName && lastName ? [{ firstName, lastName }] : [],
    email: email ?? '',
  });
  return { next: `/${offer.search.market}/order/${number}/travellers` };
}

/** Takes the price from the member's balance. Returns a text if there are too few points. */
export function spendPoints({ customer, outbound, reference }: Order, world: World) {
  // Without a customer there is no balance to take from. An order with a reference is already
  // paid, so sending the form twice doesn't take the points twice.
  if (!customer || reference) return undefined;
  const ledger = ledgerOf(customer, world);
  const points = getPoints(outbound);
  // A balance that equals the price is enough: a ticket with a price of 39 costs 390 points, so
  // 390 will do and 389 won't.
  if (points > getRewardPoints(ledger)) return 'You don’t have enough points for this ticket.';
  // Spending is a negative entry, -390 in that example, and the entry carries no status points.
  ledger.push({ kind: 'spent', at: world.now().getTime(), rewardPoints: -points, statusPoints: 0 });
  return undefined;
}
