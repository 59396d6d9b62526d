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
  const [isRefetching, setIsRefetching] = useState(false);

  const refetchBookingDetails = async () => {
    setIsRefetching(true);
    await dispatch(fetchBookingDetails(booking));
    setIsRefetching(false);
  };

  const followChange = async (type: PostMessageType) => {
    await refetchBookingDetails();
    const message = getBookingChangedMessage(type);
    if (message) tell({ message });
  };

  return {
    isRefetching,
    handleWebviewPostMessage: (type: PostMessageType) => void followChange(type),
  };
}
