import { i18n } from '@/localisation';
import type { PassengerCounts } from '@/screens/search/rules/passengers';

const PASSENGER_TYPE_TRANSLATIONS = {
  adult: 'bookingMagnet.passengers.adult',
  child: 'bookingMagnet.passengers.child',
  infant: 'bookingMagnet.passengers.infant',
  senior: 'bookingMagnet.passengers.senior',
  youth: 'bookingMagnet.passengers.youth',
  companion: 'bookingMagnet.passengers.companion',
} as const;

/** A short description of the passengers. Includes infants and companions. */
export function getPassengersCopy(passengers?: PassengerCounts): string {
  if (!passengers) return '';
  const { wheelChair, premiumPass: _, ...counts } = passengers;
  const chosen = Object.entries(counts).filter(([, count]) => count > 0);
  const [first] = chosen;
  if (!first) return '';

  const [type, ownCount] = first;
  const party =
    chosen.length > 1
      ? i18n.t('bookingMagnet.passengers.amount', {
          count: chosen.reduce((sum, [, count]) => sum + count, 0),
        })
      : i18n.t(PASSENGER_TYPE_TRANSLATIONS[type as keyof typeof counts], { count: ownCount });
  return wheelChair ? `${party} (${i18n.t('bookingMagnet.passengers.wheelchair')})` : party;
}
