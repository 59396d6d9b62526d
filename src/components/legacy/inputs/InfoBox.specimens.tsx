/*
 * Draws the information box with one long German sentence, which makes its text wrap.
 */
import type { Specimens } from '@/components/shared/StatesPage/specimens';

import { InfoBox } from './InfoBox';

const message =
  'Verwenden Sie mindestens 10 Zeichen, darunter eine Ziffer und einen Großbuchstaben.';

export const specimens: Specimens = {
  'German text': { Draw: () => <InfoBox message={message} /> },
};
