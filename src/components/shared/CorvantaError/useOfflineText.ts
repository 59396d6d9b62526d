import { useAppSelector } from '@/core/store/hooks';
import { i18n } from '@/localisation';

/** What a failure says while the phone is offline. Otherwise nothing, and its own texts stay. */
export function useOfflineText(): { title?: string; body?: string } {
  const isConnected = useAppSelector(state => state.connectionState.isConnected);
  if (isConnected) return {};
  return { title: i18n.t('common.offline.title'), body: i18n.t('common.offline.msg') };
}
