/*
 * Draws the action sheet in its variants for a page of specimens. Each entry hands its props to
 * one wrapper, which holds the visibility and puts the same text and button into the sheet. The
 * sheet's `onClose` and the Done button both set that one state to false, so a specimen can be
 * opened again and again.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { Button } from '@/components/shared/Button';
import { CorvantaText } from '@/components/shared/CorvantaText';
import type { Specimens } from '@/components/shared/StatesPage/specimens';
import { spaceTokens } from '@/components/shared/tokens';

import { CorvantaActionSheet } from './CorvantaActionSheet';
import type { CorvantaActionSheetProps } from './CorvantaActionSheet';

/** A sheet would cover the page, so each has a button that opens it. */
function Sheet(props: CorvantaActionSheetProps) {
  const [isVisible, setIsVisible] = useState(false);
  return (
    <SafeAreaProvider style={styles.place}>
      <Button text="Open" variant="tertiaryBlue" onPressHandler={() => setIsVisible(true)} />
      <CorvantaActionSheet {...props} isVisible={isVisible} onClose={() => setIsVisible(false)}>
        <View style={styles.body}>
          <CorvantaText>Breakfast is served from 7 until 10 in the morning.</CorvantaText>
          <Button text="Done" onPressHandler={() => setIsVisible(false)} />
        </View>
      </CorvantaActionSheet>
    </SafeAreaProvider>
  );
}

/**
 * The safe area provider takes `flex: 1` by itself. With 0 it is only as high as the button, since
 * the open sheet needs no room in the page.
 */
const styles = StyleSheet.create({
  place: { flex: 0 },
  body: { padding: spaceTokens.m, gap: spaceTokens.m },
});

export const specimens: Specimens = {
  'title and cross': { Draw: () => <Sheet title="Hotel details" showCloseButton /> },
  'cross only': { Draw: () => <Sheet showCloseButton /> },
  'without a header': { Draw: () => <Sheet /> },
  'full height': { Draw: () => <Sheet title="Hotel details" showCloseButton fullHeight /> },
  'stays until it is answered': { Draw: () => <Sheet closeOnTouchBackdrop={false} /> },
  'long German title': {
    Draw: () => (
      <Sheet
        title="Allgemeine Geschäftsbedingungen und Datenschutzbestimmungen für Hotelbuchungen"
        showCloseButton
      />
    ),
  },
};
