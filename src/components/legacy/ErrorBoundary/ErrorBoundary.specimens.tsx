/*
 * Shows the crash notice in two ways: reached by breaking a child inside the boundary, and drawn
 * directly. Both stand in a box of fixed height, because the notice stretches to fill its parent.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { LegacyButton } from '@/components/legacy/LegacyButton';
import { LegacyCorvantaText } from '@/components/legacy/LegacyCorvantaText';
import type { Specimens } from '@/components/shared/StatesPage/specimens';

import { CrashNotice } from './CrashNotice';
import { ErrorBoundary } from './ErrorBoundary';

/**
 * The press only changes the state, and the error is thrown by the render that follows. Thrown in
 * the press handler itself, it would not reach the boundary.
 */
function Fragile() {
  const [isBroken, setIsBroken] = useState(false);
  if (isBroken) throw new Error('Broken by the button');
  return (
    <View style={{ gap: 12 }}>
      <LegacyCorvantaText>This part can break.</LegacyCorvantaText>
      <LegacyButton size="medium" accessibilityLabel="Break it" onPress={() => setIsBroken(true)}>
        Break it
      </LegacyButton>
    </View>
  );
}

export const specimens: Specimens = {
  'a part that breaks': {
    Draw: () => (
      <View style={{ height: 420 }}>
        <ErrorBoundary screen="Gallery">
          <Fragile />
        </ErrorBoundary>
      </View>
    ),
  },
  'notice without a bar above': {
    isWide: true,
    Draw: () => (
      <View style={{ height: 480 }}>
        <CrashNotice hasNoNavigation />
      </View>
    ),
  },
};
