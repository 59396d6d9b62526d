/*
 * Draws the saved passengers as pressable rows, and the box that takes their place when there are
 * none. The parent decides which of the two is shown and gets the pressed passenger back through
 * `onPress`.
 */
import { StyleSheet, View } from 'react-native';

import { CorvantaAvatar } from '@/components/shared/Avatar/CorvantaAvatar';
import { MEMBERSHIP_PREFIX } from '@/components/shared/CorvantaClubNumberInput';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { Icon } from '@/components/shared/Icon';
import { borderRadiusToken, Colours, spaceTokens } from '@/components/shared/tokens';
import { CARD_PRESSED_OPACITY, Touchable } from '@/components/shared/Touchable';
import { i18n } from '@/localisation';
import { formatMembershipNumber } from '@/screens/loyalty/rules/formatMembershipNumber';

import { getPassengerInitials } from './savedPassenger';
import type { SavedPassenger } from './savedPassenger';

type PassengerListProps = {
  passengers: readonly SavedPassenger[];
  onPress: (passenger: SavedPassenger) => void;
};

/**
 * The id is the key, so a row stays the same one when its passenger is renamed or another is
 * deleted.
 */
export const PassengerList = ({ passengers, onPress }: PassengerListProps) => (
  <View testID="passengers" style={styles.list}>
    {passengers.map(passenger => (
      <PassengerItem key={passenger.id} passenger={passenger} onPress={() => onPress(passenger)} />
    ))}
  </View>
);

type PassengerItemProps = { passenger: SavedPassenger; onPress: () => void };

/**
 * The membership number is kept without its starting digits, so they are put in front before
 * formatting: 40118263 is shown as 308381100 40118263. The comparison with the empty string gives
 * false and not a bare string, which React Native can't draw outside a text.
 */
const PassengerItem = ({ passenger, onPress }: PassengerItemProps) => (
  <Touchable
    testID="passengerItem"
    pressedOpacity={CARD_PRESSED_OPACITY}
    onPress={onPress}
    style={[styles.box, styles.item]}
  >
    <CorvantaAvatar
      size="md"
      variant="default"
      colour={Colours.Core.CoreNavy}
      initials={getPassengerInitials(passenger)}
    />
    <View style={styles.texts}>
      <CorvantaText variant="BodyLBold" colour={Colours.Core.CoreNavy} margin={0}>
        {`${passenger.firstName} ${passenger.lastName}`}
      </CorvantaText>
      {passenger.membershipNumber !== '' && (
        <CorvantaText variant="BodyMCollapsed" margin={0}>
          {i18n.t('savedPassengersVireo.listPassengers.clubCorvanta')}
          {'\n'}
          {formatMembershipNumber(MEMBERSHIP_PREFIX + passenger.membershipNumber)}
        </CorvantaText>
      )}
    </View>
    <Icon icon="moreFilled" color={Colours.Shades.BlueShade20} />
  </Touchable>
);

/**
 * Shares the rows' box style, but centres its content and has a minimum height, so longer
 * translations can still make it grow.
 */
export const NoPassengers = () => (
  <View testID="noPassengers" style={[styles.box, styles.empty]}>
    <Icon icon="information" color={Colours.Greyscale.SteelGrey} />
    <CorvantaText colour={Colours.Greyscale.SteelGrey} margin={0} style={styles.emptyText}>
      {i18n.t('savedPassengersVireo.noPassengers')}
    </CorvantaText>
  </View>
);

/**
 * `texts` takes the free width and so pushes the icon to the end of the row. `emptyText` may only
 * shrink: it wraps when it is long, yet stays centred beside its icon when it is short.
 */
const styles = StyleSheet.create({
  list: { gap: spaceTokens.xs },
  box: { flexDirection: 'row', alignItems: 'center', borderRadius: borderRadiusToken },
  item: { gap: spaceTokens.m, padding: spaceTokens.m, backgroundColor: Colours.Shades.TintBlue10 },
  texts: { flex: 1 },
  empty: {
    justifyContent: 'center',
    gap: spaceTokens.xs,
    minHeight: 128,
    padding: spaceTokens.m,
    backgroundColor: Colours.Greyscale.MistGrey,
  },
  emptyText: { flexShrink: 1 },
});
