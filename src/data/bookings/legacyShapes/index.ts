/**
 * The responses of the operator's older services. They are no longer sent, but some components
 * still use these types for their props.
 */
export type * from './account';
export type * from './booking';
export type * from './inputs';
export type { appearanceType } from './screenEvents';
