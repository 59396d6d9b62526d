/** The kinds of notifications that can be switched on and off, by their names in the store. */
export const NOTIFICATION_OPTION = { JOURNEY_ALERTS: 'journeyAlerts', OFFERS: 'offers' } as const;

export type NotificationOption = (typeof NOTIFICATION_OPTION)[keyof typeof NOTIFICATION_OPTION];
