import { useEffect } from 'react';

import { Button } from '@/components/shared/Button';
import { BookingDetailsScreen } from '@/core/navigation/names';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useDidAppear } from '@/core/navigation/visibility';
import { dispatch } from '@/core/store/access';
import { addManualBooking, removeBooking } from '@/data/bookings/slice';
import { SearchType } from '@/data/bookings/state';

import { sampleManualBooking } from './sampleManualBooking';

const { pnr } = sampleManualBooking;

/** The trip is over, so any refresh moves it to the past bookings. */
function removeSample() {
  for (const searchType of Object.values(SearchType)) dispatch(removeBooking({ pnr, searchType }));
}

/** The details screen reads the store, so the sample is stored until the traveller returns. */
export function RebrandBookingDetailScreen() {
  const { push } = useNavigation();
  useDidAppear(removeSample);
  // A press on the tab closes the details together with the gallery.
  useEffect(() => removeSample, []);

  const openSample = () => {
    dispatch(addManualBooking(sampleManualBooking));
    const searchType = SearchType.UPCOMING_BOOKINGS;
    void push({ name: BookingDetailsScreen, passProps: { pnr, searchType } });
  };
  return <Button text="Booking Detail" onPressHandler={openSample} />;
}
