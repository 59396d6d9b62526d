/*
 * Gives component props and permission state their types, without any runtime code. Some are
 * aliases or are derived from constants and follow changes made there, while the literal unions
 * have to be extended here.
 */
import type { ReactNode } from 'react';

import type { MarketCode } from '@/localisation';

import type { JOURNEY_TYPES, TravelStateCode } from '../constants';

export type childrenType = ReactNode;
export type localesType = MarketCode;
/**
 * Takes the values of JOURNEY_TYPES, not its keys, so an entry added there is accepted here
 * without an edit.
 */
export type journeyTypesType = (typeof JOURNEY_TYPES)[keyof typeof JOURNEY_TYPES];
export type fontTypeType =
  | 'regular'
  | 'light'
  | 'bold'
  | 'medium'
  | 'secondary'
  | 'secondaryBold'
  | 'corvantaTrack';
export type buttonTypeType = 'close' | 'link' | 'none';
export type travelStateType = { code?: TravelStateCode; direction?: string };

/**
 * Looking up a name can give undefined, so a caller has to handle a link that isn't configured.
 */
export type deeplinksType = Partial<
  Record<
    | 'DEEPLINK_CHANGE_MEALS'
    | 'DEEPLINK_DASHBOARD'
    | 'DEEPLINK_ETAP'
    | 'DEEPLINK_EXCHANGE_MULTI_PASSENGER'
    | 'DEEPLINK_EXCHANGE_SINGLE_PASSENGER'
    | 'DEEPLINK_CANCEL_JOURNEY'
    | 'DEEPLINK_SEATING'
    | 'DEEPLINK_UPGRADE_BOOKING',
    string
  >
>;

export type widgetType = { bookingAgain?: unknown };

export type notificationPermissionType = {
  appNotificationsEnabled: { journeyAlerts: boolean; offers: boolean };
  notificationPermissionEnabled: boolean;
  notificationNeverAskAgain: boolean;
  setJourneyAlertsFlag: (isOn: boolean) => void;
  setOffersAndDealsAlertsFlag: (isOn: boolean) => void;
};

export type locationPermissionType = {
  locationPermissionEnabled: boolean;
  locationNeverAskAgain: boolean;
};
