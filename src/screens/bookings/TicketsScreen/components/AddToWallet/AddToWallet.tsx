import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { Colours, spaceTokens } from '@/components/shared/tokens';
import { CARD_PRESSED_OPACITY, Touchable } from '@/components/shared/Touchable';
import { isIOS } from '@/config/device';
import { useAppSelector } from '@/core/store/hooks';
import type { Ticket } from '@/data/bookings/state';

import { getPassbookImageElement, getPassbookText } from './getPassbookImageElement';
import { usePassbook } from './usePassbook';
import { WALLET_BUTTON_HEIGHT } from './WalletButton';

const { Black, White } = Colours.Greyscale;

/** Adds a ticket to the phone's wallet, if there is one. */
export function AddToWallet({ ticket }: { ticket: Ticket }) {
  const market = useAppSelector(state => state.locale.locale);
  const [available, adding, add] = usePassbook(isIOS ? ticket.passBookLink : ticket.googlePassLink);
  if (available === false) return null;
  return (
    <View style={styles.passbookButtonHolder}>
      {available && (
        <Touchable
          testID="add-to-wallet-button"
          aria-label={getPassbookText(market)}
          disabled={adding}
          aria-busy={adding}
          pressedOpacity={CARD_PRESSED_OPACITY}
          onPress={() => void add()}
          style={styles.button}
        >
          {getPassbookImageElement(market)}
          {adding && <ActivityIndicator color={Black} style={styles.activityIndicatorHolder} />}
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  /** Reserves space for the button while the phone is asked, so that nothing below it moves. */
  passbookButtonHolder: {
    minHeight: WALLET_BUTTON_HEIGHT + spaceTokens.m,
    alignItems: 'center',
    paddingTop: spaceTokens.m,
    paddingHorizontal: spaceTokens.m,
  },
  /** The official width, if there is room for it. */
  button: { width: 256, maxWidth: '100%' },
  activityIndicatorHolder: { ...StyleSheet.absoluteFill, backgroundColor: White },
});
