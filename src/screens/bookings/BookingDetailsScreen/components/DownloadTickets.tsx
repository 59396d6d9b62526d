import { View } from 'react-native';

import { Button, ButtonTypes } from '@/components/shared/Button';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { bookingDetailsStyles as S } from '@/components/shared/HeroImageWithNavBar/BookingDetails.styles';
import { i18n } from '@/localisation';

type DownloadTicketsProps = {
  isAlmostReady: boolean;
  onDownload: () => void;
  /** Absent while no seat can be changed. */
  onViewSeats?: () => void;
};

/** Stands where the ticket cards will be. */
export const DownloadTickets = ({
  isAlmostReady,
  onDownload,
  onViewSeats,
}: DownloadTicketsProps) => (
  <View style={S.DownloadTickets} testID="downloadTickets">
    {isAlmostReady && (
      <View style={S.DownloadText}>
        <CorvantaText textAlign="center">{i18n.t('bookingDetails.almostReady')}</CorvantaText>
      </View>
    )}
    {onViewSeats && (
      <Button
        text={i18n.t('bookingDetails.viewSeats')}
        variant={ButtonTypes.SECONDARY}
        testId="viewSeats"
        onPressHandler={onViewSeats}
      />
    )}
    <View style={S.DownloadCTA({ marginTop: Boolean(onViewSeats) })}>
      <Button
        text={i18n.t('bookingDetails.downloadTickets')}
        testId="downloadTickets"
        onPressHandler={onDownload}
      />
    </View>
  </View>
);
