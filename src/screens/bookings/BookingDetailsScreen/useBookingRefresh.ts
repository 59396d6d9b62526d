import { useEffect, useEffectEvent, useState } from 'react';

import { useFeedbackState } from '@/components/shared/FeedbackMessage';
import { onReturnToApp } from '@/core/services/onReturn';
import { useAppDispatch } from '@/core/store/hooks';
import type { BookingRequest } from '@/data/bookings/actions';
import { getBookingChangedMessage } from '@/data/bookings/changedMessage';
import { fetchBookingDetails } from '@/data/bookings/thunks';
import type { PostMessageType } from '@/data/webMessages/types';

/**
 * Reloads the booking after a page has changed it, and then shows what has changed. Also whenever the
 * traveller returns to the app, maybe with an open ticket above the screen: it may have been changed
 * elsewhere.
 */
export function useBookingRefresh(booking: BookingRequest) {
  const { setFeedbackState } = useFeedbackState();
  const dispatch = useAppDispatch();
  const [isRefetching, setIsRefetching] = useState(false);

  const reload = useEffectEvent(() => void dispatch(fetchBookingDetails(booking)));
  useEffect(() => onReturnToApp(() => reload()), []);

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
