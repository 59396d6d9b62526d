/*
 * Draws the face of a wallet button: a small picture of two cards in a pocket, with a caption
 * beside it. It has no press handler, so a parent must supply one, and the caption arrives already
 * translated.
 */
import { StyleSheet, View } from 'react-native';
import { Path, Rect, Svg } from 'react-native-svg';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { Colours, spaceTokens } from '@/components/shared/tokens';

const { Black, White } = Colours.Greyscale;
const { CoreGreen, SecondaryYellow } = Colours.Core;

/**
 * Used as a minimum, so a caption that wraps makes the button grow beyond 44 instead of being cut
 * off.
 */
export const WALLET_BUTTON_HEIGHT = 44;

/** Our own version of the wallet buttons, as high as the official ones. */
export function WalletButton({ text }: { text: string }) {
  // Later shapes cover earlier ones: the green card starts 4 units below the yellow one, and the
  // white pocket hides the lower part of both.
  return (
    <View style={styles.button}>
      <Svg width={26} height={22} viewBox="0 0 26 22">
        <Rect x={3} y={1} width={20} height={12} rx={2} fill={SecondaryYellow} />
        <Rect x={3} y={5} width={20} height={12} rx={2} fill={CoreGreen} />
        <Path
          d="M1 11a2 2 0 0 1 2-2h5.5a2 2 0 0 1 1.8 1.1 3 3 0 0 0 5.4 0A2 2 0 0 1 17.5 9H23a2 2 0 0 1 2 2v8a2 2 0 0 1-2 2H3a2 2 0 0 1-2-2Z"
          fill={White}
        />
      </Svg>
      <CorvantaText variant="BodyMBold" colour={White} style={styles.text}>
        {text}
      </CorvantaText>
    </View>
  );
}

const styles = StyleSheet.create({
  button: {
    minHeight: WALLET_BUTTON_HEIGHT,
    padding: spaceTokens.xs,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spaceTokens.xs,
    borderRadius: spaceTokens.xs,
    backgroundColor: Black,
  },
  text: { flexShrink: 1 },
});
