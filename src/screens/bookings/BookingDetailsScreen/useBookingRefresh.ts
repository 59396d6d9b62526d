import { useState } from 'react';

import { useFeedbackState } from '@/components/shared/FeedbackMessage';
import { useAppDispatch } from '@/core/store/hooks';
import type { BookingRequest } from '@/data/bookings/actions';
import { getBookingChangedMessage } from '@/data/bookings/changedMessage';
import { fetchBookingDetails } from '@/data/bookings/thunks';
import type { PostMessageType } from '@/data/webMessages/types';

/** Reloads the booking after a page has changed it, and then shows what has changed. */
export function useBookingRefresh(booking: BookingRequest) {
  const { setFeedbackState } = useFeedbackState();
  const dispatch = useAppDispatch();
  const [isRefetching, setIsRefetching] = useState(false);

  const refetchBookingDetails = async () => {
    setIsRefetching(true);
    await dispatch(fetchBookingDetails(booking));
    setIsRefetching(false);
  };

  const followChange = async (type: PostMessageType) => {
    await refetchBookingDetails();
    const message = getBookingChangedMessage(type, booking.pnr);
    if (message) setFeedbackState({ message });
  };

  return {
    isRefetching,
    handleWebviewPostMessage: (type: PostMessageType) => void followChange(type),
  };
}
