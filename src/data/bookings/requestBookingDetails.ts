/*
 * Looks up a booking through a thunk that takes the locale from the store, builds the address and
 * waits for the request to end.
 */
import { getErrorMessage } from '@/core/services/logError';
import type { AppDispatch } from '@/core/store/access';
import type { RootState } from '@/core/store/rootState';
import { apiClient } from '@/data/clients/apiClient';
import { ENDPOINTS } from '@/data/clients/endpoints';

import { GENERIC_TICKET_SEGMENT } from './constants';

/**
 * Requests a booking's details from the older service. Neither the response nor a failure is used.
 */
export const requestBookingDetails =
  (pnr: string, lastName: string) =>
  async (_dispatch: AppDispatch, getState: () => RootState): Promise<void> => {
    const { url, basePath } = ENDPOINTS.bookings;
    // Spaces or slashes in a surname would otherwise alter the path: "De Smet" becomes
    // "De%20Smet".
    const surname = encodeURIComponent(lastName);
    const { locale } = getState().locale;
    try {
      await apiClient.get(
        `${url}${basePath}/detail/${GENERIC_TICKET_SEGMENT}/${pnr}/${surname}?locale=${locale}`,
      );
    } catch (error) {
      // The error stops here, so a caller that awaits the thunk isn't rejected when the request
      // fails.
      console.debug('requestBookingDetails', getErrorMessage(error));
    }
  };
