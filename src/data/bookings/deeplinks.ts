import * as templates from '@/config/manageBookingPages';
import { interpolateUrl } from '@/core/services/interpolateUrl';
import { getLocaleLanguage } from '@/localisation';

export type Deeplink = keyof typeof templates;

/**
 * The addresses of the operator's pages for a booking. Placeholders that only some pages have, like
 * `{direction}`, are still in them.
 */
export function getDeeplinks(
  locale: string,
  pnr: string,
  surname: string,
): Record<Deeplink, string> | undefined {
  if (!locale && !pnr && !surname) return undefined;
  const values = { locale, pnr, surname, language: getLocaleLanguage(locale) };
  return Object.fromEntries(
    Object.entries(templates).map(([name, template]) => [name, interpolateUrl(template, values)]),
  ) as Record<Deeplink, string>;
}
