/*
 * Builds views, interactions and errors as flat data layers and hands them to the delivery queue.
 * Each message is completed first and only its sending is deferred, so one that waits keeps the
 * field values it was created with.
 */
import { tagManagement } from '@/platform/tagManagement';
import type { DataLayer } from '@/platform/tagManagement/contract';

import { deliver } from './delivery';

/**
 * Null means "no value", and a missing field isn't sent. The native bridge would confuse the two.
 */
const withoutMissingFields = (dataLayer: DataLayer): DataLayer =>
  Object.fromEntries(Object.entries(dataLayer).filter(([, value]) => value !== undefined));

export function tealiumTrackView(dataLayer: DataLayer): void {
  // The caller's fields are spread last, so they win over these defaults.
  const view = withoutMissingFields({ event: 'TealiumView', app_type: 'app', ...dataLayer });
  deliver(() => tagManagement.trackView('TealiumView', view));
}

const trackLink = (dataLayer: DataLayer) => {
  const link = withoutMissingFields({ event: 'TealiumLink', ...dataLayer });
  deliver(() => tagManagement.trackEvent('TealiumLink', link));
};

type InteractionEvent = {
  eventCategory: string;
  eventAction: string;
  eventLabel: string;
  extraData?: DataLayer;
};

/**
 * Extra data comes last and can replace the event's own fields, even its name.
 */
export const tealiumTrackInteractionEvent = ({ extraData, ...event }: InteractionEvent) =>
  trackLink({ eventName: 'InteractionEvent', ...event, ...extraData });

type ErrorEvent = {
  eventAction: string;
  eventLabel: string;
  errorMessage: string;
  formName: string;
};

export const tealiumTrackErrorEvent = (event: ErrorEvent) =>
  trackLink({ eventName: 'ErrorEvent', eventCategory: 'Error', ...event });
