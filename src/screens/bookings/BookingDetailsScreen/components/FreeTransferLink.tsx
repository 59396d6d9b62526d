/*
 * Draws a pressable row together with the sheet it opens. One flag links them: a press sets it and
 * the sheet's `onClose` clears it, so the sheet can't close unless this component agrees.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { bookingDetailsStyles as S } from '@/components/shared/HeroImageWithNavBar/BookingDetails.styles';
import { Icon } from '@/components/shared/Icon';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import { Touchable } from '@/components/shared/Touchable';
import { i18n } from '@/localisation';
import { FreeTransfer } from '@/screens/bookings/FreeTransfer';

const { BlueShade20 } = Colours.Shades;

/** Opens the list of Brussels stations included in the ticket. */
export function FreeTransferLink() {
  const [isSheetShown, setIsSheetShown] = useState(false);
  // The sheet is a sibling of the row, not a child, so it isn't laid out inside the touchable. It
  // is rendered even while closed and learns from `show` when to appear.
  return (
    <>
      <Touchable
        testID="free-transfer-info-button"
        onPress={() => setIsSheetShown(true)}
        style={[S.freeTransferTouchable, styles.row]}
      >
        <Icon icon="information" color={BlueShade20} />
        <View style={styles.text}>
          <CorvantaText variant="BodyMCollapsed" colour={BlueShade20} textAlign="center">
            {i18n.t('freeRailBrusselsInfoScreen.label.info')}
          </CorvantaText>
        </View>
        <Icon
          icon="chevronSmallRight"
          width={24}
          height={24}
          color={BlueShade20}
          style={styles.chevron}
        />
      </Touchable>
      <FreeTransfer show={isSheetShown} onClose={() => setIsSheetShown(false)} />
    </>
  );
}

/**
 * Text in a row doesn't shrink by default in React Native. `flexShrink` lets a long translation
 * wrap instead of pushing the icons out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: spaceTokens.xs },
  text: { flexShrink: 1 },
  // Removes the empty space beside the arrow, which is only eight points wide.
  chevron: { marginHorizontal: -spaceTokens.xs },
});
