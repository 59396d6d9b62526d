import { useEffect } from 'react';

import { Button } from '@/components/shared/Button';
import { BookingDetailsScreen } from '@/core/navigation/names';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useDidAppear } from '@/core/navigation/visibility';
import { dispatch } from '@/core/store/access';
import { addManualBooking, removeSampleBooking } from '@/data/bookings/slice';
import { SearchType } from '@/data/bookings/state';

import { sampleManualBooking } from './sampleManualBooking';

const { pnr } = sampleManualBooking;

const removeSample = () => void dispatch(removeSampleBooking());

/** The details screen reads the store, so the sample is stored until the traveller returns. */
export function RebrandBookingDetailScreen() {
  const { push } = useNavigation();
  useDidAppear(removeSample);
  // A press on the tab closes the details together with the gallery.
  useEffect(() => removeSample, []);

  const openSample = () => {
    dispatch(addManualBooking(sampleManualBooking));
    const passProps = { pnr, searchType: SearchType.UPCOMING_BOOKINGS };
    void push({ name: BookingDetailsScreen, passProps });
  };
  return <Button text="Booking Detail" onPressHandler={openSample} />;
}
