/*
 * Shows a text that names its own visibility: the watcher passes each change to the state setter,
 * and the new state redraws the text inside it.
 */
import { useState } from 'react';

import { LegacyCorvantaText } from '@/components/legacy/LegacyCorvantaText';
import type { Specimens } from '@/components/shared/StatesPage/specimens';

import { InViewport } from './InViewport';

function Watched() {
  const [isVisible, setIsVisible] = useState(false);
  return (
    <InViewport onChange={setIsVisible}>
      <LegacyCorvantaText>{isVisible ? 'Wholly on screen' : 'Not on screen'}</LegacyCorvantaText>
    </InViewport>
  );
}

export const specimens: Specimens = { watched: { Draw: Watched } };
