/*
 * Hands out the slice's action creators, so callers needn't import the reducer.
 */
import { customerSlice } from './slice';

export const { setDigitalCardImageBase64, setWelcomeMessageSeen, updateUser } =
  customerSlice.actions;
