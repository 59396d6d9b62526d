/*
 * Offers the tickets, and the seats where a handler for them is given. It holds no state and
 * decides nothing about the booking: the parent does so through the props. Whether
 * `handleViewOrChangeSeats` is present settles both the seat button and the margin argument of the
 * ticket button, so the two can't disagree.
 */
import { View } from 'react-native';

import { Button, ButtonTypes } from '@/components/shared/Button';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { bookingDetailsStyles as S } from '@/components/shared/HeroImageWithNavBar/BookingDetails.styles';
import { i18n } from '@/localisation';

type DownloadTicketsProps = {
  /**
   * Only adds a line of text. The ticket button can be pressed either way.
   */
  isAlmostReady: boolean;
  handleViewTickets: () => void;
  /** Missing if no seat can be changed. */
  handleViewOrChangeSeats?: () => void;
};

/** Shown until there are ticket cards. */
export const DownloadTickets = ({
  isAlmostReady,
  handleViewTickets,
  handleViewOrChangeSeats,
}: DownloadTicketsProps) => (
  <View style={S.downloadTickets} testID="downloadTickets">
    {isAlmostReady && (
      <View style={S.downloadText}>
        <CorvantaText textAlign="center">{i18n.t('bookingDetails.almostReady')}</CorvantaText>
      </View>
    )}
    {handleViewOrChangeSeats && (
      <Button
        text={i18n.t('bookingDetails.viewSeats')}
        variant={ButtonTypes.SECONDARY}
        testId="viewSeats"
        onPressHandler={handleViewOrChangeSeats}
      />
    )}
    <View style={S.downloadCTA({ marginTop: Boolean(handleViewOrChangeSeats) })}>
      <Button
        text={i18n.t('bookingDetails.downloadTickets')}
        testId="downloadTickets"
        onPressHandler={handleViewTickets}
      />
    </View>
  </View>
);
