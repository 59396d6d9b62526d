import { useNavigation } from '@/core/navigation/useNavigation';
import { i18n } from '@/localisation';
import { CorvantaError } from '@/screens/bookings/components/CorvantaError';

/** Takes the screen's place when there is no ticket to show. The next opening fetches them again. */
export function NoTickets() {
  const { pop } = useNavigation();
  return (
    <CorvantaError
      pictogram="ticketDark"
      title={i18n.t('common.somethingWentWrong')}
      body={i18n.t('common.downloadTickets')}
      ctaLabel={i18n.t('common.cta.tryAgain')}
      onPress={() => void pop()}
    />
  );
}
