/*
 * Shows the action sheet behind a button, together with the last answer it gave. The button opens
 * the sheet through its ref, and the sheet hands its answer to `setChosen` after it has closed.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';

import information from '@/assets/icons/information.png';
import { LegacyButton } from '@/components/legacy/LegacyButton';
import { LegacyCorvantaText } from '@/components/legacy/LegacyCorvantaText';
import type { Specimens } from '@/components/shared/StatesPage/specimens';

import { CorvantaActionSheetAndroid } from './CorvantaActionSheetAndroid';

/**
 * The rows share one icon, since only the labels differ.
 */
const options = ['Anrufen', 'E-Mail schreiben', 'Chat öffnen'].map(label => ({
  icon: information,
  label,
}));

function Sample() {
  const sheet = useRef<CorvantaActionSheetAndroid>(null);
  // Holds the index of the row. Closing the sheet without a choice sets it back to undefined,
  // which reads "nothing", while the first row still reads 0 because `??` only replaces null and
  // undefined.
  const [chosen, setChosen] = useState<number>();
  return (
    <View style={{ gap: 12 }}>
      <LegacyButton
        size="medium"
        accessibilityLabel="Open the sheet"
        onPress={() => sheet.current?.show()}
      >
        Open the sheet
      </LegacyButton>
      <LegacyCorvantaText>{`Chosen: ${chosen ?? 'nothing'}`}</LegacyCorvantaText>
      <CorvantaActionSheetAndroid ref={sheet} options={options} onPress={setChosen} />
    </View>
  );
}

export const specimens: Specimens = { 'three options': { Draw: Sample } };
