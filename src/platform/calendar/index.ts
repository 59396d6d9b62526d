/*
 * Opens the system's form for a new event and translates its result into the app's own answers.
 * Where access is needed, it is requested first, and a refusal counts as CANCELED without the form
 * being opened.
 */
import {
  CalendarDialogResultActions,
  createEventInCalendarAsync,
  requestCalendarPermissionsAsync,
} from 'expo-calendar/legacy';

import { isIOS, PLATFORM_VERSION } from '@/config/device';

import type { CalendarAnswer, PresentCalendarEvent } from './contract';

const ACTIONS: Record<string, CalendarAnswer['action']> = {
  [CalendarDialogResultActions.saved]: 'SAVED',
  [CalendarDialogResultActions.canceled]: 'CANCELED',
  [CalendarDialogResultActions.deleted]: 'DELETED',
};

/** Before iOS 17 the system's form needs calendar access too. */
const needsAccess = isIOS && parseInt(String(PLATFORM_VERSION), 10) < 17;

export const presentCalendarEvent: PresentCalendarEvent = async event => {
  if (needsAccess && !(await requestCalendarPermissionsAsync()).granted) {
    return { action: 'CANCELED' };
  }
  const { action } = await createEventInCalendarAsync(event);
  // Results that aren't in the table, such as the one Android gives, become DONE.
  return { action: ACTIONS[action] ?? 'DONE' };
};
