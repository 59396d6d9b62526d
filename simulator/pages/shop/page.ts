import type { World } from '../../world';
import type { Html } from '../html';
import type { FormAnswer } from '../operator';
import type { Order } from './orders';

/** Where the shop's pages of one order stand. */
export type Place = { order: Order; address: (step: string) => string; world: World };

/** One step of a purchase. */
export type Step = {
  title: string;
  draw: (place: Place) => Html;
  /** Takes the page's form; a text tells the traveller why it can't. */
  send?: (place: Place, form: URLSearchParams) => FormAnswer | string;
};
