/*
 * Passes on just `reference` and `state`, whatever else the argument holds.
 */
import { plainAction } from '../plainAction';
import { ACTION } from '../vocabulary';

export const setCampaign = plainAction(
  ACTION.SET_CAMPAIGN,
  ({ reference, state }: { reference: string; state: string }) => ({ reference, state }),
);
