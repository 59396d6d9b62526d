import { skipToken } from '@apollo/client/react';

import { useHotelQuery } from '@/data/bookings/hooks';
import { Language, Market } from '@/data/schema/gateway.generated';
import { getLocaleLanguage, getLocaleMarket } from '@/localisation';

const findCode = <Code extends string>(codes: Record<string, Code>, code: string | undefined) =>
  Object.values(codes).find(known => known === code?.toUpperCase());

/** Stars and guests' opinions; a hotel that can't be asked about has none. */
export function useHotelRating(id: string | null, marketCode: string) {
  const language = findCode(Language, getLocaleLanguage(marketCode));
  const market = findCode(Market, getLocaleMarket(marketCode));
  const { data, loading } = useHotelQuery(
    id && language && market ? { variables: { options: { id, language, market } } } : skipToken,
  );
  return { isLoading: loading, rating: data?.hotel?.rating, review: data?.hotel?.review };
}
