import { ANALYTICS_EVENT, sendDataLayer } from '@/analytics';

/** Reports a press on one of our own offers. */
export const reportPromotion = (offer: string): void =>
  void sendDataLayer({
    event: ANALYTICS_EVENT.INTERNAL_PROMOTION,
    category: 'InteractionEvent',
    action: 'Click',
    name: 'ClickEvent',
    label: `Widget - ${offer}`,
  });
