/**
 * Names the screen events and derives a union from their values, which "as const" keeps from
 * widening to string.
 */
export const SCREEN_EVENTS = {
  didAppear: 'didAppear',
  didDisappear: 'didDisappear',
  bottomTabReselected: 'bottomTabReselected',
} as const;

export type appearanceType = (typeof SCREEN_EVENTS)[keyof typeof SCREEN_EVENTS];
