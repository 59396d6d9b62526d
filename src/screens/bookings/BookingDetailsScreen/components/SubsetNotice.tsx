import { View } from 'react-native';

import { bookingDetailsStyles as S } from '@/components/shared/HeroImageWithNavBar/BookingDetails.styles';
import { i18n } from '@/localisation';
import { SubsetBookingInfo } from '@/screens/bookings/components/SubsetBookingInfo/SubsetBookingInfo';

/**
 * Before the trip it is about changes, afterwards about the receipt. Both link to the help centre.
 */
export const SubsetNotice = ({ isPast }: { isPast: boolean }) => (
  <View style={S.subsetBookingContainer}>
    {isPast ? (
      <SubsetBookingInfo
        title={i18n.t('bookingDetails.label.subsetNeedReceipt')}
        description={i18n.t('bookingDetails.label.subsetPastBody')}
        linkCopy={i18n.t('bookingDetails.label.subsetPastBodyLink')}
      />
    ) : (
      <SubsetBookingInfo
        title={i18n.t('bookingDetails.label.subsetImportant')}
        description={i18n.t('bookingDetails.label.subsetBody')}
        linkCopy={i18n.t('bookingDetails.label.subsetBodyLink')}
      />
    )}
  </View>
);
