import { CorvantaError, useOfflineText } from '@/components/shared/CorvantaError';
import { useNavigation } from '@/core/navigation/useNavigation';
import { i18n } from '@/localisation';

/** Shown if there are no tickets. They are loaded again the next time the screen opens. */
export function NoTickets() {
  const { pop } = useNavigation();
  return (
    <CorvantaError
      pictogram="ticketDark"
      title={i18n.t('common.somethingWentWrong')}
      body={i18n.t('common.downloadTickets')}
      {...useOfflineText()}
      ctaLabel={i18n.t('common.cta.tryAgain')}
      onPress={() => void pop()}
    />
  );
}
