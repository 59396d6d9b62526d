import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { Colours, spaceTokens } from '@/components/shared/tokens';
import { CARD_PRESSED_OPACITY, Touchable } from '@/components/shared/Touchable';
import { isIOS } from '@/config/device';
import { useAppSelector } from '@/core/store/hooks';
import type { Ticket } from '@/data/bookings/state';

import { getPassbookImageElement } from './getPassbookImageElement';
import { usePassbook } from './usePassbook';

const { Black, White } = Colours.Greyscale;

/** Puts a ticket into the phone's own wallet, where it has one. */
export function AddToWallet({ ticket }: { ticket: Ticket }) {
  const market = useAppSelector(state => state.locale.locale);
  const [available, adding, add] = usePassbook(isIOS ? ticket.passBookLink : ticket.googlePassLink);
  if (!available) return null;
  return (
    <View style={styles.PassbookButtonHolder}>
      <Touchable
        testID="add-to-wallet-button"
        disabled={adding}
        aria-busy={adding}
        pressedOpacity={CARD_PRESSED_OPACITY}
        onPress={() => void add()}
        style={styles.button}
      >
        {getPassbookImageElement(market)}
        {adding && <ActivityIndicator color={Black} style={styles.ActivityIndicatorHolder} />}
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  PassbookButtonHolder: {
    alignItems: 'center',
    paddingTop: spaceTokens.m,
    paddingHorizontal: spaceTokens.m,
  },
  /** The official width, where the ticket has room for it. */
  button: { width: 256, maxWidth: '100%' },
  ActivityIndicatorHolder: { ...StyleSheet.absoluteFill, backgroundColor: White },
});
