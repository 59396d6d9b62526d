import { useApolloClient } from '@apollo/client/react';
import { useCallback, useEffect, useRef, useState } from 'react';

import type { CalendarMonth } from '@/components/shared/Calendar';
import { useFeedbackState } from '@/components/shared/FeedbackMessage';
import { onReturn } from '@/core/services/onReturn';
import { getState } from '@/core/store/access';
import { i18n } from '@/localisation';
import { nextTask } from '@/platform/quietMoment';

import { JourneyAvailabilitySearchDocument } from './documents/gateway.generated';

type Route = { origin?: string; destination?: string };

/** Without both stations there is nothing to request, and all days can be chosen. */
export type AvailableDays = ReadonlySet<string> | 'all';

/**
 * The days on which the route can be booked, for the months shown so far. Each month is requested
 * once. If that fails, it is requested again when it is next shown, or when the network or the
 * traveller returns.
 */
export function useAvailableDays({ origin, destination }: Route) {
  const client = useApolloClient();
  const { setFeedbackState } = useFeedbackState();
  const [availableDays, setAvailableDays] = useState<AvailableDays>(() =>
    origin && destination ? new Set() : 'all',
  );
  const gathered = useRef(new Set<string>());
  const asked = useRef(new Set<string>());
  const inView = useRef<CalendarMonth[]>([]);
  const hasToldOfFailure = useRef(false);

  const showMonths = useCallback(
    async (months: CalendarMonth[]) => {
      inView.current = months;
      if (!origin || !destination) return;
      await nextTask();

      const fetchMonth = async ({ month, year }: CalendarMonth) => {
        const name = `${year}-${month}`;
        if (asked.current.has(name)) return;
        asked.current.add(name);
        try {
          const { data, error } = await client.query({
            query: JourneyAvailabilitySearchDocument,
            variables: { origin, destination, month, year },
            // The data of a month can be cached for a while.
            fetchPolicy: 'cache-first',
          });
          if (!data?.journeyAvailabilitySearch) throw error ?? new Error('No days came');
          for (const day of data.journeyAvailabilitySearch) gathered.current.add(day);
        } catch {
          asked.current.delete(name);
          tellOfFailure();
        }
      };

      const tellOfFailure = () => {
        if (hasToldOfFailure.current) return;
        hasToldOfFailure.current = true;
        const { isConnected } = getState().connectionState;
        const message = i18n.t(isConnected ? 'common.error.text' : 'common.offline.msg');
        setFeedbackState({ message, isError: true, isOnlyForScreen: true });
      };

      await Promise.all(months.map(fetchMonth));
      // Every new set redraws all days.
      setAvailableDays(shown =>
        shown !== 'all' && shown.size === gathered.current.size ? shown : new Set(gathered.current),
      );
    },
    [client, origin, destination, setFeedbackState],
  );

  useEffect(() => onReturn(() => void showMonths(inView.current)), [showMonths]);

  return [availableDays, showMonths] as const;
}
