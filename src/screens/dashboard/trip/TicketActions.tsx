/*
 * Offers two ways to the same tickets screen: a plain button, and a button below an explanation,
 * which also logs a screen view. Both get their press handler from one hook, which reports an
 * event and then pushes the screen for the given pnr, searched among the upcoming bookings.
 */
import { ANALYTICS_EVENT, logScreenView, sendDataLayer } from '@/analytics';
import { Button } from '@/components/shared/Button';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { TicketsScreen } from '@/core/navigation/names';
import { useNavigation } from '@/core/navigation/useNavigation';
import { SearchType } from '@/data/bookings/state';
import { i18n } from '@/localisation';

const icons = {
  leftIcon: 'ticketsFilled',
  leftIconSize: 16,
  rightIcon: 'chevronRight',
  rightIconSize: 16,
} as const;

function useTicketsOpener(pnr: string) {
  const { push } = useNavigation();
  return () => {
    // Neither call is awaited, so opening the screen doesn't wait until the event is sent.
    void sendDataLayer({ event: ANALYTICS_EVENT.YOUR_TICKETS });
    void push({
      name: TicketsScreen,
      passProps: { pnr, searchType: SearchType.UPCOMING_BOOKINGS },
    });
  };
}

export function ViewTickets({ pnr }: { pnr: string }) {
  const openTickets = useTicketsOpener(pnr);
  return (
    <Button
      {...icons}
      testId="view-tickets"
      text={i18n.t('tripInfo.viewTickets')}
      onPressHandler={openTickets}
    />
  );
}

/** The tickets screen downloads them, and they stay on the phone. */
export function DownloadTickets({ pnr }: { pnr: string }) {
  const openTickets = useTicketsOpener(pnr);
  // One press makes two reports: this screen view, and then the event that openTickets sends for
  // both buttons.
  const download = () => {
    logScreenView('Get Tickets / Intermediate Screen Cover');
    openTickets();
  };
  return (
    <>
      <CorvantaText textAlign="center">{i18n.t('tripInfo.downloadTicketsInfo')}</CorvantaText>
      <Button
        {...icons}
        testId="download-tickets"
        text={i18n.t('tripInfo.downloadTickets')}
        onPressHandler={download}
      />
    </>
  );
}
