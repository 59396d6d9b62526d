import { useEffect } from 'react';

import { onReturn } from '@/core/services/onReturn';
import { useAppSelector } from '@/core/store/hooks';
import { loadDigitalCard } from '@/data/customer/refetchCustomer';

/** The code's picture. It is stored, so that the card also opens without a network. */
export function useDigitalCardQRCodeImage(): string | null {
  const image = useAppSelector(state => state.user.digitalCardImageBase64);

  useEffect(() => {
    if (image) return;
    void loadDigitalCard();
    return onReturn(() => void loadDigitalCard());
  }, [image]);

  return image;
}
