/*
 * Lays out the message inside a passenger sheet, with a pictogram, a heading, an optional text and
 * the buttons below, and holds the props that such sheets share.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { Pictogram } from '@/components/shared/Pictogram';
import type { PictogramProps } from '@/components/shared/Pictogram';
import { Colours, spaceTokens } from '@/components/shared/tokens';

/**
 * The parent owns the visibility: a sheet just asks to be closed through `onClose`.
 */
export type PassengerSheetProps = { isVisible: boolean; onClose: () => void };

type SheetMessageProps = Pick<PictogramProps, 'icon'> & {
  title: string;
  /**
   * Left out when the title says enough, as with a passenger's name.
   */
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
 * `stretch` undoes the centring for the buttons, which would otherwise be as narrow as their
 * texts.
 */
const styles = StyleSheet.create({
  message: { alignItems: 'center', gap: spaceTokens.m, paddingTop: spaceTokens.m },
  buttons: { alignSelf: 'stretch', gap: spaceTokens.m, marginTop: spaceTokens.xs },
});
