/*
 * Holds the drawings that `Icon` looks up by name. Shapes and signs used by several icons are path
 * strings, joined by simple concatenation, which works because each of them starts with its own
 * absolute `M`. An outlined icon joins shape and sign in one `line`; the filled one usually takes
 * the same shape as `body` and the sign as `cut`. Large shapes run from about 3 to 21, and half
 * the line's width on each side takes them to 2 and 22, which leaves the margin.
 */
import { CARD_NAMES } from './cardNames';
import { circle, dot } from './drawing';
import type { IconDrawing } from './drawing';

/**
 * Spans 3 to 21 in both directions. It serves as the line of outlined icons and as the body of
 * filled ones.
 */
const ring = circle(12, 12, 9);

/**
 * Each spans 14 by 7 and is centred on the grid: `down` goes from (5, 8.5) through (12, 15.5) to
 * (19, 8.5), and `up` is its mirror image.
 */
const chevron = {
  down: 'M5 8.5l7 7 7-7',
  left: 'M15.5 5l-7 7 7 7',
  right: 'M8.5 5l7 7-7 7',
  up: 'M5 15.5l7-7 7 7',
};

/**
 * A box from (3, 5) to (21, 21) with corners of radius 2.5. It leaves room above for the rings.
 */
const calendar =
  'M5.5 5h13A2.5 2.5 0 0 1 21 7.5v11a2.5 2.5 0 0 1-2.5 2.5h-13A2.5 2.5 0 0 1 3 18.5v-11A2.5 2.5 0 0 1 5.5 5Z';
/**
 * Two strokes from 3 to 7 across the top edge at 5. The filled icons draw them as `line`, so that
 * they stick out of the body.
 */
const calendarRings = 'M8 3v4M16 3v4';
/**
 * As wide as the calendar but only 14 high, from 5 to 19, so it is centred vertically. A stripe
 * cut out of it runs from 1 to 23, past both sides, to split the edge line as well.
 */
const card =
  'M5.5 5h13A2.5 2.5 0 0 1 21 7.5v9a2.5 2.5 0 0 1-2.5 2.5h-13A2.5 2.5 0 0 1 3 16.5v-9A2.5 2.5 0 0 1 5.5 5Z';
/**
 * An upright sheet, 14 wide and 18 high, centred on the grid.
 */
const page = 'M7 3h10a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2H7a2 2 0 0 1-2-2V5a2 2 0 0 1 2-2Z';
/**
 * The tip is at (4, 20). Its long edges lie where x + y is 20.5 and 27.5. The outlined icon's
 * cross line ends exactly on them, while the filled one's cut goes a little further to split the
 * edge.
 */
const pencil = 'M4 20l1-4.5L15.8 4.7a2.1 2.1 0 0 1 3 0l.5.5a2.1 2.1 0 0 1 0 3L8.5 19Z';
/**
 * The round head has its centre at (12, 10), so a circle drawn at that point, as in the location
 * icons, has an even border around it.
 */
const pin = 'M12 21c-4.6-4.2-7-7.9-7-11a7 7 0 0 1 14 0c0 3.1-2.4 6.8-7 11Z';
/**
 * The handset curves along the left and bottom, which leaves the upper right corner free for the
 * cross of `removePhoneFilled`.
 */
const phone =
  'M5.5 4h2.7a1.3 1.3 0 0 1 1.27 1.03l.6 2.9a1.3 1.3 0 0 1-.37 1.2L8.1 10.7a12.5 12.5 0 0 0 5.2 5.2l1.57-1.6a1.3 1.3 0 0 1 1.2-.37l2.9.6A1.3 1.3 0 0 1 20 15.8v2.7A1.5 1.5 0 0 1 18.5 20C10.5 20 4 13.5 4 5.5A1.5 1.5 0 0 1 5.5 4Z';
/**
 * Symmetrical about x = 12, from 4.5 to 19.5, with its point at (12, 21).
 */
const shield = 'M12 3l7.5 2.7V11c0 4.7-3.1 8.2-7.5 10-4.4-1.8-7.5-5.3-7.5-10V5.7Z';
/**
 * The steps lead alternately to outer and inner corners, starting at the top point (12, 3.4).
 */
const star =
  'M12 3.4l2.59 5.54 6.04.73-4.45 4.16 1.18 5.97L12 16.83 6.64 19.8l1.18-5.97-4.45-4.16 6.04-.73Z';
/**
 * Spans about 7.2 to 16.8 across and 7.4 to 16.5 down. As a hole in the card, which goes from 5 to
 * 19, it leaves more than 2 above and below.
 */
const smallStar =
  'M12 7.4l1.35 3.14 3.41.31-2.57 2.26.75 3.34L12 14.7l-2.94 1.75.75-3.34-2.57-2.26 3.41-.31Z';
/**
 * The arcs of radius 2.5 at the sides have a sweep flag of 0, which bends them inwards to form
 * notches; with 1 they would bulge out. The right one reaches from x = 21 to 18.5.
 */
const ticket =
  'M4.5 6h15A1.5 1.5 0 0 1 21 7.5v2a2.5 2.5 0 0 0 0 5v2a1.5 1.5 0 0 1-1.5 1.5h-15A1.5 1.5 0 0 1 3 16.5v-2a2.5 2.5 0 0 0 0-5v-2A1.5 1.5 0 0 1 4.5 6Z';
/**
 * A smaller ticket from (3, 10) to (18, 20), low and to the left so that another can show behind
 * it.
 */
const frontTicket =
  'M4.5 10h12A1.5 1.5 0 0 1 18 11.5v1.2a2.3 2.3 0 0 0 0 4.6v1.2a1.5 1.5 0 0 1-1.5 1.5h-12A1.5 1.5 0 0 1 3 18.5v-1.2a2.3 2.3 0 0 0 0-4.6v-1.2A1.5 1.5 0 0 1 4.5 10Z';
/**
 * Just the top and right edges that show behind the front ticket. The path is open, so both icons
 * with it draw it as a line.
 */
const backTicket = 'M7 6l10.8-1.9a1.5 1.5 0 0 1 1.7 1.2L21 14';
/**
 * Ends at 18, and the icons add two slanted strokes from there down to 21.
 */
const trainFront = 'M8 3h8a4 4 0 0 1 4 4v7a4 4 0 0 1-4 4H8a4 4 0 0 1-4-4V7a4 4 0 0 1 4-4Z';
/**
 * The sides are narrow near the top, so the mark inside starts at 9, lower than the one for the
 * ring.
 */
const warning = 'M10.3 4.4a2 2 0 0 1 3.4 0l7 12.6a2 2 0 0 1-1.7 3H5a2 2 0 0 1-1.7-3Z';
/**
 * The straight sides are 7.4 long and the slanted ones about 7.5 (5.3 across and 5.3 down), so it
 * looks regular.
 */
const octagon = 'M8.3 3h7.4L21 8.3v7.4L15.7 21H8.3L3 15.7V8.3Z';
const head = circle(12, 7.5, 4);
/**
 * A half circle around (12, 21), left open at the bottom for the outlined icon.
 */
const shoulders = 'M4 21a8 8 0 0 1 16 0';
/**
 * Closes the shoulders with `Z`. A fill would close them by itself, but the edge line along the
 * bottom needs it.
 */
const person = `${head}M4 21a8 8 0 0 1 16 0Z`;

/**
 * This and the following signs are sized to fit inside `ring`; the tick spans 7.8 to 16.2.
 */
const tick = 'M7.8 12.3l3 3 5.4-6';
/**
 * Arms of 4 from the centre. The icon named `plus` has its own, larger path from 5 to 19.
 */
const plus = 'M12 8v8M8 12h8';
const minus = 'M8 12h8';
/**
 * The shaft runs from 8 to 16, and the head meets it at (16, 12).
 */
const smallArrow = 'M8 12h8M12.5 8.5L16 12l-3.5 3.5';
/**
 * With round ends the bar reaches down to 13.5 and the dot up to 15.3, which leaves a gap of 1.8.
 */
const exclamation = `M12 7.5v5${dot(12, 16.3)}`;
/**
 * The exclamation mark upside down: 7.5 to 12.5 becomes 11.5 to 16.5, and the dot moves from 16.3
 * to 7.7.
 */
const information = `M12 11.5v5${dot(12, 7.7)}`;
/**
 * The hook ends at (12, 13.5), straight above the dot.
 */
const question = `M9.4 9.3a2.6 2.6 0 1 1 4 2.2c-.9.6-1.4 1.1-1.4 2${dot(12, 16.8)}`;

/** Adds a small sign in the lower right corner, with a gap around it. */
const badge = (line: string) => ({ hole: circle(18, 18, 6), line });
/**
 * The arms reach 4 from the centre (18, 18) with their round ends, and the hole has a radius of 6,
 * so a gap of 2 remains. Spreading this sets both `hole` and `line`, so an icon with one of its
 * own would lose one of the two.
 */
const plusBadge = badge('M18 15v6M15 18h6');

/** All icons by name. Screens pass these names around. */
export const ICONS_LIST = {
  addCalendar: { line: `${calendar}${calendarRings}M12 11v6M9 14h6` },
  addCalendarFilled: { body: calendar, line: calendarRings, cut: 'M12 11v6M9 14h6' },
  alarm: { line: `${circle(12, 13, 8)}M12 9v4l2.5 2M5.5 3L2.8 5.5M18.5 3l2.7 2.5` },
  arrowDown: { line: 'M12 4v16M5 13l7 7 7-7' },
  arrowInCircleRight: { line: ring + smallArrow },
  arrowInCircleRightFilled: { body: ring, cut: smallArrow },
  arrowLeft: { line: 'M20 12H4M11 5l-7 7 7 7' },
  arrowRight: { line: 'M4 12h16M13 5l7 7-7 7' },
  arrowThinRight: { line: 'M3 12h18M15.5 6.5L21 12l-5.5 5.5', weight: 1.5 },
  arrowUp: { line: 'M12 20V4M5 11l7-7 7 7' },
  bin: {
    line: 'M4 6h16M9 6V4.5A1.5 1.5 0 0 1 10.5 3h3A1.5 1.5 0 0 1 15 4.5V6M6 6l.9 13.1A2 2 0 0 0 8.9 21h6.2a2 2 0 0 0 2-1.9L18 6M10 10.5v6M14 10.5v6',
  },
  binFilled: {
    body: 'M6 9h12l-.9 10.1a2 2 0 0 1-2 1.9H8.9a2 2 0 0 1-2-1.9Z',
    cut: 'M10 12.5v5M14 12.5v5',
    line: 'M4 5.5h16M9 5.5V4.5A1.5 1.5 0 0 1 10.5 3h3A1.5 1.5 0 0 1 15 4.5v1',
  },
  bookingReferenceFilled: {
    body: card,
    cut: 'M7 10h10M7 14h10M10.5 7.5l-1 9M14.5 7.5l-1 9',
    cutWeight: 1.5,
  },
  calendarFilled: {
    body: calendar,
    line: calendarRings,
    cut: `M7 10.5h10${dot(8, 14)}${dot(12, 14)}${dot(16, 14)}${dot(8, 17.5)}${dot(12, 17.5)}`,
  },
  cancelJourneyFilled: { body: ticket, cut: 'M9.5 9.5l5 5M14.5 9.5l-5 5' },
  card: { line: `${card}M3 10h18M7 15h3` },
  cardFilled: { body: card, cut: 'M1 10h22M7 15h3' },
  chevronBrandedDown: { line: 'M5.5 9l6.5 6.5L18.5 9', weight: 3.5 },
  chevronBrandedLeft: { line: 'M15 5.5L8.5 12l6.5 6.5', weight: 3.5 },
  chevronBrandedRight: { line: 'M9 5.5l6.5 6.5L9 18.5', weight: 3.5 },
  chevronBrandedUp: { line: 'M5.5 15L12 8.5l6.5 6.5', weight: 3.5 },
  chevronDown: { line: chevron.down },
  chevronLeft: { line: chevron.left },
  chevronRight: { line: chevron.right },
  chevronSmallRight: { line: 'M10 8l4 4-4 4' },
  chevronUp: { line: chevron.up },
  claimPointsFilled: { body: star, ...plusBadge },
  clock: { line: `${ring}M12 7v5l3.5 2` },
  clockFilled: { body: ring, cut: 'M12 7v5l3.5 2' },
  clubCardFilled: { body: card, hole: smallStar },
  cross: { line: 'M5.5 5.5l13 13M18.5 5.5l-13 13' },
  edit: { line: `${pencil}M13.5 7l3.5 3.5` },
  editFilled: { body: pencil, cut: 'M13 6.5l4.5 4.5' },
  emailFilled: { body: card, cut: 'M6 9l6 4.5L18 9' },
  errorFilled: { body: octagon, cut: 'M9 9l6 6M15 9l-6 6' },
  exclamation: { line: ring + exclamation },
  exclamationFilled: { body: ring, cut: exclamation },
  groups: {
    line: `${circle(9, 8, 3.5)}M2.8 20a6.3 6.3 0 0 1 12.4 0M15.5 4.7a3.5 3.5 0 0 1 0 6.6M18 14.6a6.3 6.3 0 0 1 3.2 5.4`,
  },
  groupsFilled: {
    body: `${circle(9, 8, 3.5)}M3 20a6 6 0 0 1 12 0Z`,
    line: 'M15.5 4.7a3.5 3.5 0 0 1 0 6.6M18 14.6a6.3 6.3 0 0 1 3.2 5.4',
  },
  help: { line: ring + question },
  helpFilled: { body: ring, cut: question },
  hotelFilled: {
    body: `${circle(7, 11, 1.3)}M11.5 9.5H18a3 3 0 0 1 3 3v2.5h-9.5Z`,
    line: 'M3 5.5v13M3 15h18M21 15v3.5',
  },
  infoFilled: {
    body: 'M7 3h10a4 4 0 0 1 4 4v10a4 4 0 0 1-4 4H7a4 4 0 0 1-4-4V7a4 4 0 0 1 4-4Z',
    cut: information,
  },
  information: { line: ring + information },
  informationFilled: { body: ring, cut: information },
  link: {
    line: 'M10 5H6.5A2.5 2.5 0 0 0 4 7.5v10A2.5 2.5 0 0 0 6.5 20h10a2.5 2.5 0 0 0 2.5-2.5V14M14 4h6v6M20 4l-9 9',
  },
  listFilled: { body: page, cut: 'M9 8h6M9 12h6M9 16h3' },
  location: { line: pin + circle(12, 10, 2.5) },
  location2: { line: 'M20.5 3.5l-7 17-2.5-7.5-7.5-2.5Z' },
  locationFilled: { body: pin, hole: circle(12, 10, 3) },
  lockFilled: {
    body: 'M6.5 11h11A1.5 1.5 0 0 1 19 12.5v7a1.5 1.5 0 0 1-1.5 1.5h-11A1.5 1.5 0 0 1 5 19.5v-7A1.5 1.5 0 0 1 6.5 11Z',
    cut: 'M12 15v2',
    line: 'M8 11V7a4 4 0 0 1 8 0v4',
  },
  logoutFilled: {
    body: 'M5 3h7a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2V5a2 2 0 0 1 2-2Z',
    hole: 'M8 9h8v6H8Z',
    line: 'M10.5 12H21M17.5 8.5L21 12l-3.5 3.5',
  },
  lounge: {
    line: 'M6 11V7.5A3.5 3.5 0 0 1 9.5 4h5A3.5 3.5 0 0 1 18 7.5V11M8 15v-2a2.5 2.5 0 1 0-4.5 1.5L5 18h14l1.5-3.5A2.5 2.5 0 1 0 16 13v2ZM7 18v2.5M17 18v2.5',
  },
  mealFilled: {
    body: 'M17 3c-2 1.5-3 4.5-3 8v2h3Z',
    line: 'M17 13v8M4.5 3v4.5a3 3 0 0 0 6 0V3M7.5 3v18',
  },
  minus: { line: 'M5 12h14' },
  minusInCircle: { line: ring + minus },
  minusInCircleFilled: { body: ring, cut: minus },
  moreFilled: { body: `${circle(5, 12, 1)}${circle(12, 12, 1)}${circle(19, 12, 1)}` },
  nightsFilled: { body: 'M20 14.5A8.5 8.5 0 0 1 9.5 4 8.5 8.5 0 1 0 20 14.5Z' },
  offersFilled: {
    body: 'M4.5 3h7.1a2 2 0 0 1 1.4.6l7.4 7.4a2 2 0 0 1 0 2.8l-6.6 6.6a2 2 0 0 1-2.8 0L3.6 13a2 2 0 0 1-.6-1.4V4.5A1.5 1.5 0 0 1 4.5 3Z',
    hole: circle(8, 8, 2.2),
  },
  optionsFilled: {
    body: `${circle(15.5, 7, 2)}${circle(8.5, 17, 2)}`,
    line: 'M3 7h9M19 7h2M3 17h2M12 17h9',
  },
  passwordHide: {
    line: 'M9.9 5.8A9.6 9.6 0 0 1 12 5.5c4.5 0 7.7 3 9.5 6.5a15 15 0 0 1-2.7 3.6M6.3 7.3A14.4 14.4 0 0 0 2.5 12c1.8 3.5 5 6.5 9.5 6.5a9.7 9.7 0 0 0 4.7-1.2M10 10a2.9 2.9 0 0 0 4 4M4 4l16 16',
  },
  passwordShow: {
    line: `M2.5 12C4.3 8.5 7.5 5.5 12 5.5s7.7 3 9.5 6.5c-1.8 3.5-5 6.5-9.5 6.5S4.3 15.5 2.5 12Z${circle(12, 12, 2.9)}`,
  },
  pastBooking: { line: 'M3.6 9.2A9 9 0 1 1 3 12.5M3 4v5.2h5.2M12 7.5V12l3 2' },
  phoneFilled: { body: phone },
  plus: { line: 'M12 5v14M5 12h14' },
  plusInCircle: { line: ring + plus },
  plusInCircleFilled: { body: ring, cut: plus },
  points: {
    line: ring,
    body: 'M12 8.3l1.1 2.4 2.6.3-1.9 1.8.5 2.6L12 14.1l-2.3 1.3.5-2.6L8.3 11l2.6-.3Z',
    weight: 2,
  },
  pointsStatementFilled: {
    body: page,
    hole: 'M12 5.5l1.2 2.6 2.8.3-2.1 1.9.6 2.8L12 11.7l-2.5 1.4.6-2.8L8 8.4l2.8-.3Z',
    cut: 'M9 17h6',
  },
  privacyFilled: { body: shield, cut: 'M8.3 12l2.7 2.7 4.8-5.2' },
  receiptFilled: {
    body: 'M5 3h14v18l-2.33-1.8L14.33 21 12 19.2 9.67 21l-2.34-1.8L5 21Z',
    cut: 'M9 8h6M9 12h6',
  },
  refresh: { line: 'M20.5 12.5a8.5 8.5 0 1 1-2.3-6.3L20.5 8.7M20.5 3.5v5.2h-5.2' },
  removePhoneFilled: { body: phone, line: 'M15.5 3.5l5 5M20.5 3.5l-5 5' },
  returnJourney: { line: `${circle(5, 7, 2)}M7 7h8a5 5 0 0 1 0 10H4M8 13l-4 4 4 4` },
  seatSolid: {
    body: 'M6.2 5a2 2 0 0 1 3.9-.8L11.8 12H16a2.5 2.5 0 0 1 0 5H9.8a2 2 0 0 1-2-1.6Z',
    line: 'M8.5 21H18',
  },
  secondContactFilled: { body: person, ...plusBadge },
  settingsFilled: {
    body: 'M10.9 3.5h2.2l.5 2.4a6.3 6.3 0 0 1 1.7.7l2.1-1.3 1.5 1.5-1.3 2.1a6.3 6.3 0 0 1 .7 1.7l2.4.5v2.2l-2.4.5a6.3 6.3 0 0 1-.7 1.7l1.3 2.1-1.5 1.5-2.1-1.3a6.3 6.3 0 0 1-1.7.7l-.5 2.4h-2.2l-.5-2.4a6.3 6.3 0 0 1-1.7-.7l-2.1 1.3-1.5-1.5 1.3-2.1a6.3 6.3 0 0 1-.7-1.7l-2.4-.5v-2.2l2.4-.5a6.3 6.3 0 0 1 .7-1.7L5.1 6.8l1.5-1.5 2.1 1.3a6.3 6.3 0 0 1 1.7-.7Z',
    hole: circle(12, 12.2, 3),
  },
  sharePointsFilled: { body: star, ...badge('M14.5 18H21M18.5 15.5L21 18l-2.5 2.5') },
  singleJourney: { line: `${circle(5, 12, 2)}M7 12h14M16.5 7.5L21 12l-4.5 4.5` },
  star: { line: star },
  starFilled: { body: star },
  swapHorizontal: { line: 'M4 8h16M16 4l4 4-4 4M20 16H4M8 12l-4 4 4 4' },
  swapVertical: { line: 'M8 20V4M4 8l4-4 4 4M16 4v16M12 16l4 4 4-4' },
  target: { line: `${circle(12, 12, 6)}M12 3v3M12 18v3M3 12h3M18 12h3${dot(12, 12)}` },
  tick: { line: 'M4.5 12.5l5 5L19.5 7' },
  ticket: { line: `${ticket}M14.5 9.5v.01M14.5 12v.01M14.5 14.5v.01` },
  tickets: { line: `${frontTicket}${backTicket}` },
  ticketsFilled: { body: frontTicket, line: backTicket },
  tickInCircle: { line: ring + tick },
  tickInCircleFilled: { body: ring, cut: tick },
  train: {
    line: `${trainFront}M4 11h16${dot(8.5, 14.5)}${dot(15.5, 14.5)}M7.5 18L5.5 21M16.5 18l2 3`,
  },
  train2Filled: {
    body: trainFront,
    hole: 'M7 7h4v4H7ZM13 7h4v4h-4Z',
    cut: `${dot(8.5, 14.5)}${dot(15.5, 14.5)}`,
    line: 'M7.5 18L5.5 21M16.5 18l2 3',
  },
  trainFilled: {
    body: trainFront,
    hole: 'M7.5 6.5h9v4.5h-9Z',
    cut: `${dot(8.5, 14.5)}${dot(15.5, 14.5)}`,
    line: 'M7.5 18L5.5 21M16.5 18l2 3',
  },
  trainStreamlinedFilled: {
    body: 'M2.5 7H11c4.5 0 8 3.2 10 6.8.9 1.6-.2 3.2-2 3.2H2.5Z',
    hole: 'M12.5 9.2c2.3.5 4.1 1.7 5.5 3.3h-5.5Z',
    cut: 'M4 10.5h5',
    line: 'M3 21h18',
  },
  upgradeFilled: { body: 'M12 3l8 8.5h-4.5V16h-7v-4.5H4Z', line: 'M8.5 20.5h7' },
  user: { line: head + shoulders },
  userFilled: { body: person },
  warningTriangle: { line: `${warning}M12 9v4${dot(12, 16.5)}` },
  warningTriangleFilled: { body: warning, cut: `M12 9v4${dot(12, 16.5)}` },
  wheelChair: {
    body: circle(10, 4, 0.8),
    line: `M10 8v6h5.5l2.5 5.5h2M10 10.8h4.5M7.5 11.7a5 5 0 1 0 7 6.3`,
  },
  amex: { body: card, hole: CARD_NAMES.amex },
  creditCard: { body: card, cut: 'M1 10h22M7 15h3' },
  maestro: { body: card, hole: CARD_NAMES.maestro },
  mastercard: { body: card, hole: CARD_NAMES.mastercard },
  paypal: { body: card, hole: CARD_NAMES.paypal },
  visa: { body: card, hole: CARD_NAMES.visa },
} as const satisfies Record<string, IconDrawing>;

/**
 * The exact names, not just `string`: `satisfies` checks the drawings without widening the keys,
 * so a new entry extends this type by itself.
 */
export type IconName = keyof typeof ICONS_LIST;
