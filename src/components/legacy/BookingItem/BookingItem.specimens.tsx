/*
 * Shows a booking row with a long German label, in the default content type that wraps its
 * children in text.
 */
import type { Specimens } from '@/components/shared/StatesPage/specimens';

import { BookingItem } from './BookingItem';

export const specimens: Specimens = {
  'as text': {
    Draw: () => (
      <BookingItem
        accessibilityLabel="Sitzplätze für alle Reisenden ändern"
        buttonOnPress={() => {}}
      >
        Sitzplätze für alle Reisenden ändern
      </BookingItem>
    ),
  },
};
