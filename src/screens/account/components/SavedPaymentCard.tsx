/*
 * Draws a saved payment method as a pressable row with its brand icon, name, last digits and,
 * where there is one, the expiry date. Brand and text come from `cardBrands`, and `isExpired`
 * decides whether the row turns grey and gets a warning. An expired card can still be pressed.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { Icon } from '@/components/shared/Icon';
import { borderRadiusToken, Colours, spaceTokens } from '@/components/shared/tokens';
import { Touchable } from '@/components/shared/Touchable';
import { i18n } from '@/localisation';

import { getCardBrand, getCardText } from './cardBrands';
import { isExpired } from './isExpired';

/**
 * Month and year are strings because they are printed as they come; `isExpired` turns them into
 * numbers for the comparison.
 */
type SavedPaymentCardProps = {
  /** The payment service's code of the brand. */
  cardType: string | null;
  /** The last digits. */
  cardNumber: string;
  /** Empty for a payment method that doesn't expire. */
  expiryMonth: string;
  expiryYear: string;
  onPress: () => void;
  testID?: string;
};

const { CoreBlue } = Colours.Core;
const { Charcoal, MistGrey, SteelGrey } = Colours.Greyscale;

/** One card of the list. A press opens what can be done with it. */
export function SavedPaymentCard({
  cardType,
  cardNumber,
  expiryMonth,
  expiryYear,
  onPress,
  testID,
}: SavedPaymentCardProps) {
  // Taken once at mounting, so later renders judge the card by the same moment. A row that stays
  // mounted past the end of a month keeps its earlier verdict.
  const [now] = useState(() => new Date());
  // Both parts are needed; with either one empty, no date is shown and the card never counts as
  // expired.
  const hasExpiry = expiryMonth !== '' && expiryYear !== '';
  // For 06/2030, a day in June 2030 gives 0 months left, so the card is valid; in July the result
  // is -1 and it has expired.
  const hasExpired = hasExpiry && isExpired(expiryYear, expiryMonth, now);

  return (
    <Touchable
      testID={testID}
      onPress={onPress}
      style={[styles.row, hasExpired && { backgroundColor: MistGrey }]}
    >
      <Icon icon={getCardBrand(cardType).icon} width={40} height={40} />
      <View style={styles.texts}>
        <CorvantaText variant="BodyLBold">
          {getCardText({ variant: cardType, number: cardNumber })}
        </CorvantaText>
        {hasExpiry && (
          <View style={styles.expiry}>
            {hasExpired && (
              <Icon
                icon="warningTriangleFilled"
                width={16}
                height={16}
                color={Colours.Messaging.ErrorRed}
              />
            )}
            <CorvantaText variant="BodyMCollapsed" colour={hasExpired ? SteelGrey : Charcoal}>
              {`${i18n.t('savedCards.info.expiry')} ${expiryMonth}/${expiryYear}`}
            </CorvantaText>
          </View>
        )}
      </View>
      <Icon icon="moreFilled" width={24} height={24} color={CoreBlue} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaceTokens.s,
    padding: spaceTokens.m,
    borderRadius: borderRadiusToken,
    backgroundColor: Colours.Shades.TintBlue10,
  },
  texts: { flex: 1, gap: spaceTokens.xxs },
  expiry: { flexDirection: 'row', alignItems: 'center', gap: spaceTokens.xxs },
});
