import { i18n } from '@/localisation';

/** A train's minutes as hours and minutes. */
export function sayDuration(duration: number) {
  const hours = Math.floor(duration / 60) % 24;
  const minutes = i18n.t('common.duration.pluralMinutes', { count: duration % 60 });
  return hours ? `${i18n.t('common.duration.pluralHours', { count: hours })} ${minutes}` : minutes;
}
