import { ANALYTICS_EVENT, sendDataLayer } from '@/analytics';
import { dispatch } from '@/core/store/access';
import { i18n } from '@/localisation';
import { showAlert } from '@/platform/alerts';

import { probeConnection } from './connectivity';

/**
 * Tells the traveller that an action needs a network connection, and checks whether that still
 * holds for the next try. `action` names it in the reports.
 */
export function OfflineDialog(action: string): void {
  void probeConnection(dispatch);
  const confirm = {
    text: i18n.t('common.offline.ok'),
    onPress: () => void sendDataLayer({ event: ANALYTICS_EVENT.OFFLINE_DIALOG, action }),
  };
  showAlert(i18n.t('common.offline.title'), i18n.t('common.offline.msg'), [confirm], {
    cancelable: false,
  });
}
