/*
 * Lets the gallery open the rating alert and the offline dialog, each from its own button. The
 * answer to the rating alert comes back through its callback and is shown between the buttons.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { LegacyButton } from '@/components/legacy/LegacyButton';
import { LegacyCorvantaText } from '@/components/legacy/LegacyCorvantaText';
import type { Specimens } from '@/components/shared/StatesPage/specimens';
import { OfflineDialog } from '@/core/services/OfflineDialog';

import { RateOurAppModal } from './RateOurAppModal';

function Dialogs() {
  // Undefined until a callback arrives. The text uses `??`, so an answer of false is shown as
  // "false" and not as "none".
  const [answer, setAnswer] = useState<boolean>();
  return (
    <View style={{ gap: 12 }}>
      <LegacyButton
        size="medium"
        accessibilityLabel="Rate the app"
        onPress={() => RateOurAppModal(setAnswer, 'Gallery')}
      >
        Rate the app
      </LegacyButton>
      <LegacyCorvantaText>{`Answer: ${answer ?? 'none'}`}</LegacyCorvantaText>
      <LegacyButton
        size="medium"
        accessibilityLabel="Be offline"
        onPress={() => OfflineDialog('gallery')}
      >
        Be offline
      </LegacyButton>
    </View>
  );
}

export const specimens: Specimens = { 'with the offline dialog': { Draw: Dialogs } };
