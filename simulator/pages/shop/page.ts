import type { World } from '../../world';
import type { Html } from '../html';
import type { FormAnswer } from '../operator/formAnswer';
import type { Order } from './orders';

/** The address of an order's pages. */
export type Place = { order: Order; address: (step: string) => string; world: World };

/** A step of a purchase. */
export type Step = {
  title: string;
  draw: (place: Place) => Html;
  /** Handles the submitted form. Returns a text if something is wrong with it. */
  send?: (place: Place, form: URLSearchParams) => FormAnswer | string;
};
