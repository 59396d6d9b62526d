/*
 * Loads a hotel's rating in the language and market of a market code, and asks again when
 * `onReturn` fires while there is still no hotel. Without an id or a known language and market,
 * the query is skipped and no retry is registered.
 */
import { skipToken } from '@apollo/client/react';
import { useEffect } from 'react';

import { onReturn } from '@/core/services/onReturn';
import { useHotelQuery } from '@/data/bookings/hooks';
import { Language, Market } from '@/data/schema/gateway.generated';
import { getLocaleLanguage, getLocaleMarket } from '@/localisation';

const findCode = <Code extends string>(codes: Record<string, Code>, code: string | undefined) =>
  Object.values(codes).find(known => known === code?.toUpperCase());

/** A hotel's stars and guest ratings. Undefined until they could be loaded. */
export function useHotelRating(id: string | null, marketCode: string) {
  const language = findCode(Language, getLocaleLanguage(marketCode));
  const market = findCode(Market, getLocaleMarket(marketCode));
  const options = id && language && market && { id, language, market };
  const { data, loading, observable } = useHotelQuery(
    // Asked again, it leaves the rest of the page in view.
    options ? { variables: { options }, notifyOnNetworkStatusChange: false } : skipToken,
  );
  // `options` is a new object on each render. As a boolean, it doesn't make the effect run again.
  const hasHotel = Boolean(options);
  useEffect(() => {
    if (!hasHotel) return;
    return onReturn(() => {
      // Read when the callback runs, because the values of the render may be out of date by then.
      const latest = observable.getCurrentResult();
      if (!latest.loading && !latest.data?.hotel) void observable.refetch();
    });
  }, [hasHotel, observable]);

  return { isLoading: loading, rating: data?.hotel?.rating, review: data?.hotel?.review };
}
