/*
 * Shows a saved card that is still valid next to one that has expired.
 */
import dayjs from 'dayjs';

import { SavedPaymentCard } from '@/screens/account/components/SavedPaymentCard';

const visa = { cardType: 'visa', cardNumber: '1234', expiryMonth: '1', onPress: () => {} };

/**
 * The first year is computed, so that card never expires.
 */
export const RebrandSavedCards = () => (
  <>
    <SavedPaymentCard {...visa} expiryYear={String(dayjs().year() + 1)} />
    <SavedPaymentCard {...visa} expiryYear="2020" />
  </>
);
