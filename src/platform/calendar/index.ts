import { CalendarDialogResultActions, createEventInCalendarAsync } from 'expo-calendar/legacy';

import type { CalendarAnswer, PresentCalendarEvent } from './contract';

const ACTIONS: Record<string, CalendarAnswer['action']> = {
  [CalendarDialogResultActions.saved]: 'SAVED',
  [CalendarDialogResultActions.canceled]: 'CANCELED',
  [CalendarDialogResultActions.deleted]: 'DELETED',
};

export const presentCalendarEvent: PresentCalendarEvent = async event => {
  const { action } = await createEventInCalendarAsync(event);
  return { action: ACTIONS[action] ?? 'DONE' };
};
