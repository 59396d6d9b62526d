/*
 * Shows a bullet point with a German sentence and the default bullet.
 */
import type { Specimens } from '@/components/shared/StatesPage/specimens';

import { BulletPoint } from './BulletPoint';

export const specimens: Specimens = {
  'long German text': {
    Draw: () => <BulletPoint text="Seien Sie spätestens 45 Minuten vor der Abfahrt am Bahnhof." />,
  },
};
