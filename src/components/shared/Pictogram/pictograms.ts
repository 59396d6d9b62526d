/*
 * Defines the shapes of the pictograms as SVG path data and combines them into a surface, an
 * accent and a line for each name. Shapes used in more than one layer are constants, so that fills
 * and outlines stay aligned. The shape strings written here start with an absolute M, which lets
 * them be joined in any number without one moving the next. Colours are absent, since the
 * component chooses them.
 */
import { circle } from '@/components/shared/Icon/drawing';

import type { PictogramDrawing } from './drawing';

/**
 * Centred on the grid with radius 25, so it spans 7 to 57 and leaves room for the stroke around
 * it.
 */
const disc = circle(32, 32, 25);
/**
 * Symmetrical about x = 32, with its lower edge at y = 45. notificationDark and notificationLight
 * share this drawing and differ only in the colours that the name's ending selects.
 */
const bell = 'M32 9a16 16 0 0 1 16 16v11l5 9H11l5-9V25A16 16 0 0 1 32 9Z';
/**
 * A half circle hanging from the bell's lower edge, from x = 26 to 38. If that edge moves, the
 * starting y of 45 has to move too.
 */
const clapper = 'M26 45a6 6 0 0 0 12 0Z';
/**
 * Spans x 8 to 56 and y 16 to 50. In emailDark the flap's lines stop at (27, 32) and (37, 32),
 * about where the circle in the middle begins.
 */
const envelope = 'M12 16h40a4 4 0 0 1 4 4v26a4 4 0 0 1-4 4H12a4 4 0 0 1-4-4V20a4 4 0 0 1 4-4Z';
const card = 'M12 14h40a4 4 0 0 1 4 4v28a4 4 0 0 1-4 4H12a4 4 0 0 1-4-4V18a4 4 0 0 1 4-4Z';
/**
 * Separate from the cushion so that the two can have different colours: seatDark makes the cushion
 * the accent, while confirmSeatDark puts both in the surface and keeps yellow for the badge.
 */
const seatBack = 'M17 12a5.5 5.5 0 0 1 10.8-1.2L32 34v10H25.5a5 5 0 0 1-4.9-4Z';
const cushion = 'M32 34h13a5.5 5.5 0 0 1 0 11H26a5 5 0 0 1-4-2Z';
/**
 * Two open strokes without an area, so they only have an effect in a line layer.
 */
const seatFoot = 'M34 45v9M24 54h20';
const phone =
  'M14.5 10.4h7.3a3.5 3.5 0 0 1 3.4 2.8l1.6 7.8a3.5 3.5 0 0 1 -1 3.2L21.5 28.5a33.8 33.8 0 0 0 14 14l4.2 -4.3a3.5 3.5 0 0 1 3.2 -1l7.8 1.6A3.5 3.5 0 0 1 53.6 42.3v7.3A4.1 4.1 0 0 1 49.6 53.6C28 53.6 10.4 36.1 10.4 14.5A4.1 4.1 0 0 1 14.5 10.4Z';
/**
 * Five points at a distance of 19 from the centre (32, 33), with the notches about 8.7 from it.
 */
const star =
  'M32.0 14.0L37.1 26.0L50.1 27.1L40.2 35.7L43.2 48.4L32.0 41.6L20.8 48.4L23.8 35.7L13.9 27.1L26.9 26.0Z';
/**
 * Centre (28, 37) and radius 10, which keeps it well inside the coin of radius 20 around (28, 36).
 */
const coinStar =
  'M28.0 27.0L30.7 33.3L37.5 33.9L32.4 38.4L33.9 45.1L28.0 41.6L22.1 45.1L23.6 38.4L18.5 33.9L25.3 33.3Z';
/**
 * Centre (34, 20) and radius 12. Its lowest points are at y = 29.7, above the hand, which starts
 * at y = 36.
 */
const givenStar =
  'M34.0 8.0L37.2 15.6L45.4 16.3L39.2 21.7L41.1 29.7L34.0 25.5L26.9 29.7L28.8 21.7L22.6 16.3L30.8 15.6Z';
const hand = 'M8 38h9l8-2h11a4 4 0 0 1 0 8h-8M36 43l13-6a4 4 0 0 1 4 7L37 54H20l-3-2H8Z';
/**
 * The head is an arc of radius 18 around (32, 25.5). locationDark uses the same centre for its
 * inner circle, so both must move together.
 */
const pin = 'M32 54C20 43 14 34 14 25.5a18 18 0 0 1 36 0C50 34 44 43 32 54Z';
const shield = 'M32 7l21 7.5V30c0 13-8.5 22.5-21 27.5C19.5 52.5 11 43 11 30V14.5Z';
/**
 * The corners have sweep flag 1 and the side notches 0, which is why the notches curve inwards.
 * They are half circles of radius 5.5 centred at y = 32.
 */
const ticket =
  'M12 17h40a4 4 0 0 1 4 4v5.5a5.5 5.5 0 0 0 0 11V43a4 4 0 0 1-4 4H12a4 4 0 0 1-4-4v-5.5a5.5 5.5 0 0 0 0-11V21a4 4 0 0 1 4-4Z';
/**
 * Repeats the ticket's right side from x = 40, including the notch, so a change to that side is
 * needed in both. The dashes in ticketDark run along the same x.
 */
const ticketStub = 'M40 17h12a4 4 0 0 1 4 4v5.5a5.5 5.5 0 0 0 0 11V43a4 4 0 0 1-4 4H40Z';
const calendar = 'M13 13h38a4 4 0 0 1 4 4v34a4 4 0 0 1-4 4H13a4 4 0 0 1-4-4V17a4 4 0 0 1 4-4Z';
const tag =
  'M12 8h20a5 5 0 0 1 3.5 1.5L54.5 28.5a5 5 0 0 1 0 7L36 54a5 5 0 0 1-7 0L9.5 34.5A5 5 0 0 1 8 31V12a4 4 0 0 1 4-4Z';
/**
 * Spans x 11 to 53, which is also the width of the window band in trainDark.
 */
const train = 'M21 7h22a10 10 0 0 1 10 10v22a9 9 0 0 1-9 9H20a9 9 0 0 1-9-9V17A10 10 0 0 1 21 7Z';
const horn = 'M12 25h11l23-12v36L23 37H12a4 4 0 0 1-4-4v-4a4 4 0 0 1 4-4Z';
const hornGrip = 'M16 37h9l4 14a2 2 0 0 1-2 2.5h-5a2 2 0 0 1-2-1.5Z';
/**
 * Moved to the right of the grid's centre: its left edge is at x = 16, which leaves room for the
 * speed lines that end at x = 13.
 */
const watch = circle(36, 36, 20);
const armchair =
  'M16 30v-9a9 9 0 0 1 9-9h14a9 9 0 0 1 9 9v9a6 6 0 0 1 4 11l-2 9H14l-2-9a6 6 0 0 1 4-11Z';
/**
 * Three closed outlines side by side, meeting at x = 22 and x = 42.
 */
const houses =
  'M8 52V26l4-4v-5h6v5l4 4v26ZM22 52V20l10-11 10 11v32ZM42 52V27h3v-4h3v-4h4v4h2v4h2v25Z';
/**
 * The same outline as the second one in houses. As the accent it is painted over that house, so
 * the two strings must stay equal.
 */
const middleHouse = 'M22 52V20l10-11 10 11v32Z';
/**
 * Two posts with an opening from x = 22 to 42. The flaps in ticketGateDark reach 6 into it from
 * each side, leaving 8 between them.
 */
const gate =
  'M9 22h11a2 2 0 0 1 2 2v31H7V24a2 2 0 0 1 2-2ZM44 22h11a2 2 0 0 1 2 2v31H42V24a2 2 0 0 1 2-2Z';
const gateTicket = 'M21 6h22v12H21Z';

/**
 * Its left edge lies at x = 38, where the traveller's body ends. The line of passengerDark
 * therefore leaves out the body's right side and stops the shoulder at (36, 38.5).
 */
const suitcase = 'M41 36h12a3 3 0 0 1 3 3v14a3 3 0 0 1-3 3H41a3 3 0 0 1-3-3V39a3 3 0 0 1 3-3Z';
const traveller = `${circle(23, 17, 8)}M8 54V46a15 15 0 0 1 30 0v8Z`;
const sideHeads = `${circle(14, 25, 6)}${circle(50, 25, 6)}`;
/**
 * These arcs end at x = 19.5 and 44.5, just short of the middle passenger. The full half circles
 * are only in the surface, where the accent covers their inner ends.
 */
const sideBodies = 'M4.5 49a9.5 9.5 0 0 1 15-7.8M59.5 49a9.5 9.5 0 0 0-15-7.8';

/** All pictograms by name. The ending says whether it is the dark or the light version. */
export const PICTOGRAMS_LIST = {
  assembleDark: {
    surface: disc,
    accent: circle(32, 32, 7),
    line: `${disc}${circle(32, 32, 7)}M32 12v8M28.5 17l3.5 3.5 3.5-3.5M32 52v-8M28.5 47l3.5-3.5 3.5 3.5M12 32h8M17 28.5l3.5 3.5-3.5 3.5M52 32h-8M47 28.5L43.5 32l3.5 3.5`,
  },
  checkmarkDark: {
    surface: disc,
    accent: circle(32, 32, 17),
    line: `${disc}M23.5 32.5l6 6 11.5-12.5`,
  },
  confirmSeatDark: {
    surface: seatBack + cushion,
    accent: circle(46, 18, 10),
    line: `${seatBack}${cushion}${seatFoot}${circle(46, 18, 10)}M41.5 18.5l3 3 6-6.5`,
  },
  donatePointsDark: { surface: hand, accent: givenStar, line: hand + givenStar },
  downloadDark: {
    surface: 'M8 38h48v14a4 4 0 0 1-4 4H12a4 4 0 0 1-4-4Z',
    accent: 'M26 8h12v18h9L32 42 17 26h9Z',
    line: 'M20 38H8v14a4 4 0 0 0 4 4h40a4 4 0 0 0 4-4V38H44M26 8h12v18h9L32 42 17 26h9Z',
  },
  earnPointsDark: {
    surface: circle(28, 36, 20),
    accent: coinStar,
    line: `${circle(28, 36, 20)}${coinStar}M50 8v12M44 14h12`,
  },
  emailDark: {
    surface: envelope,
    accent: circle(32, 36, 6.5),
    line: `${envelope}M9 19l18 13M55 19L37 32${circle(32, 36, 6.5)}`,
  },
  fastDark: {
    surface: watch,
    accent: 'M36 36V22a14 14 0 0 1 14 14Z',
    line: `${watch}M36 22v14h14M36 16V9M31 9h10M4 28h9M8 37h5M4 46h11`,
  },
  groupPassengerDark: {
    surface: `${sideHeads}M4.5 49a9.5 9.5 0 0 1 19 0ZM40.5 49a9.5 9.5 0 0 1 19 0Z`,
    accent: `${circle(32, 20, 8)}M17 54a15 15 0 0 1 30 0Z`,
    line: `${sideHeads}${sideBodies}M4.5 49H17.5M59.5 49H46.5${circle(32, 20, 8)}M17 54a15 15 0 0 1 30 0Z`,
  },
  informationDark: {
    surface: disc,
    accent: circle(32, 21, 3.5),
    line: `${disc}${circle(32, 21, 3.5)}M28 31h4v14M27 45h10`,
  },
  locationDark: {
    surface: pin,
    accent: circle(32, 25.5, 7),
    line: `${pin}${circle(32, 25.5, 7)}M20 58h24`,
  },
  northEastArrowDark: {
    surface: disc,
    accent: circle(23, 41, 5),
    line: `${disc}${circle(23, 41, 5)}M26.5 37.5L42 22M30 22h12v12`,
  },
  notificationDark: { surface: bell, accent: clapper, line: `${bell}${clapper}M32 9V6` },
  notificationLight: { surface: bell, accent: clapper, line: `${bell}${clapper}M32 9V6` },
  passengerDark: {
    surface: traveller,
    accent: suitcase,
    line: `${circle(23, 17, 8)}M38 54H8V46a15 15 0 0 1 28-7.5${suitcase}M43 36v-5h8v5`,
  },
  paymentCardDark: {
    surface: card,
    accent: 'M8 23h48v8H8Z',
    line: `${card}M8 23h48M8 31h48M15 41h11`,
  },
  privacyDark: {
    surface: shield,
    accent: circle(32, 28, 6),
    line: `${shield}${circle(32, 28, 6)}M32 34v9`,
  },
  promotionDark: {
    surface: horn,
    accent: hornGrip,
    line: `${hornGrip}${horn}M52 25l5-3M53 31h6M52 37l5 3`,
  },
  seatDark: {
    surface: seatBack,
    accent: cushion,
    line: `${seatBack}${cushion}${seatFoot}`,
  },
  ticketDark: {
    surface: ticket,
    accent: ticketStub,
    line: `${ticket}M40 17v4M40 25v4M40 35v4M40 43v4M16 27h15M16 36h10`,
  },
  phoneLight: {
    surface: phone,
    accent: 'M36 10a18 18 0 0 1 18 18H46a10 10 0 0 0-10-10Z',
    line: `${phone}M36 10a18 18 0 0 1 18 18H46a10 10 0 0 0-10-10Z`,
  },
  starLight: { surface: disc, accent: star, line: disc + star },
  calendarDark: {
    surface: calendar,
    accent: 'M34 36h11v10H34Z',
    line: `${calendar}M9 25h46M21 8v9M43 8v9M34 36h11v10H34ZM19 36h6M19 46h6`,
  },
  discountLight: {
    surface: tag,
    accent: `${circle(26, 28, 4)}${circle(38, 36, 4)}`,
    line: `${tag}${circle(26, 28, 4)}${circle(38, 36, 4)}M37 25l-10 14`,
  },
  amsterdamDark: {
    surface: houses,
    accent: middleHouse,
    line: `${houses}M29 52V42h6v10M29 26h6M29 33h6M13 32h4M13 40h4M47 34h4M47 42h4M8 58h10M23 58h18M46 58h10`,
  },
  trainDark: {
    surface: train,
    accent: 'M11 29h42v7H11Z',
    line: `${train}M11 29h42M11 36h42M32 13v16M20 42h3M41 42h3M20 48l-5 9M44 48l5 9M17 54h30`,
  },
  ticketGateDark: {
    surface: gate,
    accent: gateTicket,
    line: `${gate}${gateTicket}M27 12h10M22 33h6v13h-6M42 33h-6v13h6`,
  },
  loungeDark: {
    surface: armchair,
    accent: 'M20 34h24v8H20Z',
    line: `${armchair}M20 50V34h24v16M20 42h24M18 50v6M46 50v6`,
  },
} as const satisfies Record<string, PictogramDrawing>;

/**
 * Derived from the list, so a new entry is accepted as an icon at once. satisfies checks the
 * entries while keeping their exact names; a Record annotation would widen this type to string.
 */
export type PictogramName = keyof typeof PICTOGRAMS_LIST;
