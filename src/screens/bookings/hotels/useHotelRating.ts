import { skipToken } from '@apollo/client/react';

import { useHotelQuery } from '@/data/bookings/hooks';
import { Language, Market } from '@/data/schema/gateway.generated';
import { getLocaleLanguage, getLocaleMarket } from '@/localisation';

const findCode = <Code extends string>(codes: Record<string, Code>, code: string | undefined) =>
  Object.values(codes).find(known => known === code?.toUpperCase());

/** A hotel's stars and guest ratings. Undefined if they can't be loaded. */
export function useHotelRating(id: string | null, marketCode: string) {
  const language = findCode(Language, getLocaleLanguage(marketCode));
  const market = findCode(Market, getLocaleMarket(marketCode));
  const { data, loading } = useHotelQuery(
    id && language && market ? { variables: { options: { id, language, market } } } : skipToken,
  );
  return { isLoading: loading, rating: data?.hotel?.rating, review: data?.hotel?.review };
}
