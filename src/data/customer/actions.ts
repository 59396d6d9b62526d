import { customerSlice } from './slice';

export const {
  pointsConfirmed,
  pointsSent,
  setDigitalCardImageBase64,
  setWelcomeMessageSeen,
  updateUser,
} = customerSlice.actions;
