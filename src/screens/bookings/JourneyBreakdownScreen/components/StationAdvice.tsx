/*
 * Shows a line of advice that opens a sheet about the station when pressed. The open state lives
 * here: the press sets it, and the sheet's onClose clears it. Brussels leads to the free transfer,
 * the two Dutch stations to travel information.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { Icon } from '@/components/shared/Icon';
import { borderRadiusToken, Colours, spaceTokens } from '@/components/shared/tokens';
import { Touchable } from '@/components/shared/Touchable';
import { i18n } from '@/localisation';
import { TravelInfo } from '@/screens/bookings/components/TravelInfo/TravelInfo';
import { FreeTransfer } from '@/screens/bookings/FreeTransfer';

/**
 * The keys are also the stations that the component accepts. A station added here opens TravelInfo
 * unless it gets a case of its own below.
 */
const texts = {
  amsterdam: 'amsterdam.travelInfo.subTitle',
  rotterdam: 'rotterdam.travelInfo.subTitle',
  brussels: 'freeRailBrusselsInfoScreen.label.info',
} as const;

/** Opens what travellers should know about a station. */
export function StationAdvice({ station }: { station: keyof typeof texts }) {
  const [isShown, setIsShown] = useState(false);
  // Both sheets take these two props. The sheet stays mounted while closed, and show tells it when
  // to appear.
  const sheet = { show: isShown, onClose: () => setIsShown(false) };
  return (
    <>
      <Touchable
        testID="free-transfer-info-button"
        onPress={() => setIsShown(true)}
        style={styles.row}
      >
        <CorvantaText variant="BodyM" margin={0} style={styles.text}>
          {i18n.t(texts[station])}
        </CorvantaText>
        <Icon icon="chevronRight" width={16} height={16} />
      </Touchable>
      {station === 'brussels' ? (
        <FreeTransfer {...sheet} />
      ) : (
        <TravelInfo {...sheet} isAmsLeg={station === 'amsterdam'} />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaceTokens.xs,
    padding: spaceTokens.s,
    borderRadius: borderRadiusToken,
    backgroundColor: Colours.Greyscale.MistGrey,
  },
  text: { flex: 1 },
});
