import { CorvantaError } from '@/components/shared/CorvantaError';
import { i18n } from '@/localisation';

/** Shown if no menus are stored and they couldn't be downloaded. */
export const MenusMissing = ({ onTryAgain }: { onTryAgain: () => void }) => (
  <CorvantaError
    pictogram="downloadDark"
    title={i18n.t('common.offline.title')}
    body={i18n.t('common.offline.msg')}
    ctaLabel={i18n.t('common.tryAgain')}
    onPress={onTryAgain}
  />
);
