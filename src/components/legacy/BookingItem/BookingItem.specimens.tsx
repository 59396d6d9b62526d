import type { Specimens } from '@/components/shared/StatesPage/specimens';

import { BookingItem } from './BookingItem';

export const specimens: Specimens = {
  'as text': {
    Draw: () => (
      <BookingItem accessibilityLabel="Seats" buttonOnPress={() => {}}>
        Sitzplätze für alle Reisenden ändern
      </BookingItem>
    ),
  },
};
