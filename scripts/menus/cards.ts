/*
 * Fixes what each on-board card offers, in which order and at what price, while the words come
 * from the texts of each language. The keys of `prices` define `Dish`, which ties the rest
 * together: cards can name only dishes with a price, and `CardTexts` demands a text for each of
 * them. A new dish therefore needs a price and a text in every language, but the types don't
 * notice if no card lists it.
 */
import type { MenuType } from '@/data/menus/state';

export type Price = { GBP: number; EUR: number };

const price = (GBP: number, EUR: number): Price => ({ GBP, EUR });

/**
 * `satisfies` checks the prices yet keeps the exact keys; with a type annotation instead, `Dish`
 * would be any string.
 */
export const prices = {
  flatWhite: price(3.6, 4.2),
  filterCoffee: price(2.9, 3.4),
  blackTea: price(2.6, 3.1),
  mintTea: price(2.8, 3.3),
  hotChocolate: price(3.7, 4.3),
  water: price(2.2, 2.6),
  appleJuice: price(3.1, 3.6),
  lemonade: price(3.4, 3.9),
  paleAle: price(5.2, 6),
  whiteWine: price(6.4, 7.4),
  redWine: price(6.4, 7.4),
  sparklingWine: price(8.9, 10.3),

  croissant: price(2.7, 3.1),
  porridge: price(4.3, 5),
  eggMuffin: price(5.4, 6.2),
  yoghurt: price(3.9, 4.5),
  toastie: price(6.8, 7.9),
  chickenRoll: price(6.5, 7.5),
  lentilSalad: price(7.4, 8.6),
  tomatoSoup: price(5.6, 6.5),
  orangeCake: price(3.8, 4.4),
  brownie: price(3.6, 4.2),

  earlyTrain: price(5.9, 6.8),
  lunch: price(10.9, 12.6),
  soupAndRoll: price(10.4, 12),
  youngTraveller: price(6.2, 7.2),
} satisfies Record<string, Price>;

export type Dish = keyof typeof prices;

export type GroupName =
  | 'hot'
  | 'cold'
  | 'wineAndBeer'
  | 'untilEleven'
  | 'allDay'
  | 'sweet'
  | 'combined';

/**
 * The dishes are printed in this order.
 */
type Group = { name: GroupName; dishes: readonly Dish[] };

/** Each card's pages, with the groups that share a page. */
export const cards: Readonly<Record<MenuType, readonly (readonly Group[])[]>> = {
  drinks: [
    [
      {
        name: 'hot',
        dishes: ['flatWhite', 'filterCoffee', 'blackTea', 'mintTea', 'hotChocolate'],
      },
    ],
    [
      { name: 'cold', dishes: ['water', 'appleJuice', 'lemonade'] },
      { name: 'wineAndBeer', dishes: ['paleAle', 'whiteWine', 'redWine', 'sparklingWine'] },
    ],
  ],
  menu: [
    [{ name: 'untilEleven', dishes: ['croissant', 'porridge', 'eggMuffin', 'yoghurt'] }],
    [
      { name: 'allDay', dishes: ['toastie', 'chickenRoll', 'lentilSalad', 'tomatoSoup'] },
      { name: 'sweet', dishes: ['orangeCake', 'brownie'] },
    ],
  ],
  deals: [[{ name: 'combined', dishes: ['earlyTrain', 'lunch', 'soupAndRoll', 'youngTraveller'] }]],
};

/**
 * The lead stands under the title on a card's first page, the note at the foot of its last. A dish
 * without `about` gets no second row.
 */
export type CardTexts = {
  titles: Record<MenuType, string>;
  lead: string;
  note: string;
  groups: Record<GroupName, string>;
  dishes: Record<Dish, readonly [name: string, about?: string]>;
};
