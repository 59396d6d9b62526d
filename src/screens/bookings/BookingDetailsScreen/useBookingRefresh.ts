import { useState } from 'react';

import type { WithFeedbackProps } from '@/components/shared/FeedbackMessage';
import { useAppDispatch } from '@/core/store/hooks';
import type { BookingRequest } from '@/data/bookings/actions';
import { getBookingChangedMessage } from '@/data/bookings/changedMessage';
import { fetchBookingDetails } from '@/data/bookings/thunks';
import type { PostMessageType } from '@/data/webMessages/types';

/** Loads the booking anew once a page has changed it, and then says what has changed. */
export function useBookingRefresh(
  booking: BookingRequest,
  tell: WithFeedbackProps['setFeedbackState'],
) {
  const dispatch = useAppDispatch();
  const [isRefreshing, setIsRefreshing] = useState(false);

  const refreshAfterChange = async (type: PostMessageType) => {
    setIsRefreshing(true);
    await dispatch(fetchBookingDetails(booking));
    setIsRefreshing(false);

    const message = getBookingChangedMessage(type);
    if (message) tell({ message });
  };

  return {
    isRefreshing,
    refreshAfterChange: (type: PostMessageType) => void refreshAfterChange(type),
  };
}
