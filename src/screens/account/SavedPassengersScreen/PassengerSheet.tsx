/*
 * Gives passenger sheets their frame and the centred message that can stand in one. PassengerSheet
 * puts its children in a scroll view inside the action sheet, and SheetMessage stacks a pictogram,
 * a title, an optional text and the buttons. The caller's sheet props are spread first, so the
 * close button and the keyboard handling set here win over them. Taps on buttons are handled while
 * the keyboard is up, so the first one isn't spent on closing it.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { CorvantaActionSheet } from '@/components/shared/CorvantaActionSheet';
import type { CorvantaActionSheetProps } from '@/components/shared/CorvantaActionSheet';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { Pictogram } from '@/components/shared/Pictogram';
import type { PictogramProps } from '@/components/shared/Pictogram';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import { isAndroid } from '@/config/device';

export type PassengerSheetProps = { isVisible: boolean; onClose: () => void };

/**
 * Forms take the full height, so that they can scroll above the keyboard. On iPhones the list makes
 * room for it, since only then does it follow the focused field.
 */
export const PassengerSheet = ({ children, ...sheet }: CorvantaActionSheetProps) => (
  <CorvantaActionSheet {...sheet} showCloseButton keyboardHandlerEnabled={isAndroid}>
    <ScrollView
      automaticallyAdjustKeyboardInsets
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.content}
    >
      {children}
    </ScrollView>
  </CorvantaActionSheet>
);

/**
 * Takes the icon's type from Pictogram, so that just names it can draw are accepted.
 */
type SheetMessageProps = Pick<PictogramProps, 'icon'> & {
  title: string;
  text?: string;
  /** The buttons below. */
  children: ReactNode;
};

export const SheetMessage = ({ icon, title, text, children }: SheetMessageProps) => (
  <View style={styles.message}>
    <Pictogram icon={icon} size={64} />
    <CorvantaText
      role="heading"
      variant="FunctionalHeadingS"
      colour={Colours.Core.CoreNavy}
      textAlign="center"
      margin={0}
    >
      {title}
    </CorvantaText>
    {text && (
      <CorvantaText textAlign="center" margin={0}>
        {text}
      </CorvantaText>
    )}
    <View style={styles.buttons}>{children}</View>
  </View>
);

/**
 * The message centres its children, so the buttons need `stretch` to get the full width.
 */
const styles = StyleSheet.create({
  content: { padding: spaceTokens.m, paddingBottom: spaceTokens.xxl },
  message: { alignItems: 'center', gap: spaceTokens.m, paddingTop: spaceTokens.m },
  buttons: { alignSelf: 'stretch', gap: spaceTokens.m, marginTop: spaceTokens.xs },
});
