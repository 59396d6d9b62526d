/**
 * The records that the operator's older services answered with. No service sends them any more;
 * components that were written for them still name their inputs by these types.
 */
export type * from './account';
export type * from './booking';
export type * from './inputs';
export type { appearanceType } from './screenEvents';
