/*
 * Shows the details of one saved card as rows of label and value, with a button to close them.
 * Much of the data is optional, so each row has its own answer to a missing value: a placeholder,
 * an empty value or no row at all.
 */
import { View } from 'react-native';

import { Button } from '@/components/shared/Button';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { Colours } from '@/components/shared/tokens';
import type { SavedCard } from '@/data/customer/state';
import { i18n, withColon } from '@/localisation';
import { getCardText } from '@/screens/account/components/cardBrands';

import { styles } from './SavedCardSheet.styles';

/**
 * Stands in for the first address line and the postcode, for empty strings as well as absent
 * values. A missing name or country stays blank instead.
 */
const MISSING = 'NA';

type SavedCardDetailsProps = { savedCard: SavedCard; onClose: () => void };

export function SavedCardDetails({ savedCard, onClose }: SavedCardDetailsProps) {
  const { card, variant, billingAddress } = savedCard;
  // Without a billing address every part is undefined, which leaves 'NA', 'NA' and a blank
  // country. If street and houseNumberOrName are both '12 Mill Lane', the second line is dropped;
  // with '12' and 'Mill Lane' both are shown.
  const { houseNumberOrName, street, stateOrProvince, postalCode, country } = billingAddress ?? {};
  // Some banks give the first line twice.
  const secondLine = street !== houseNumberOrName && street;

  // The expiry row needs both month and year, since half a date would mislead. With '5' and '2027'
  // it reads '5 / 2027'.
  return (
    <View style={styles.content}>
      <CorvantaText role="heading" variant="FunctionalHeadingM" textAlign="center" margin={0}>
        {getCardText({ variant, number: card?.number })}
      </CorvantaText>
      <View style={styles.details}>
        <Detail
          label={withColon(i18n.t('savedCard.label.cardholderName'))}
          value={card?.holderName ?? ''}
        />
        {card?.expiryMonth && card.expiryYear && (
          <Detail
            label={withColon(i18n.t('savedCard.label.expiryDate'))}
            value={`${card.expiryMonth} / ${card.expiryYear}`}
          />
        )}
        <Detail
          label={i18n.t('savedCard.label.addressLine1')}
          value={houseNumberOrName || MISSING}
        />
        {secondLine && <Detail label={i18n.t('savedCard.label.addressLine2')} value={secondLine} />}
        {stateOrProvince && (
          <Detail label={i18n.t('savedCard.label.countyStateRegion')} value={stateOrProvince} />
        )}
        <Detail label={i18n.t('savedCard.label.postcodeZipcode')} value={postalCode || MISSING} />
        <Detail label={i18n.t('savedCard.label.country')} value={country ?? ''} />
      </View>
      <Button
        variant="secondary"
        text={i18n.t('common.close')}
        onPressHandler={onClose}
        style={styles.buttons}
      />
    </View>
  );
}

/**
 * The value is aligned right, so it keeps to the right edge even when it wraps below its label.
 */
const Detail = ({ label, value }: { label: string; value: string }) => (
  <View style={styles.detail}>
    <CorvantaText variant="BodyLBold" colour={Colours.Greyscale.SteelGrey} style={styles.label}>
      {label}
    </CorvantaText>
    <CorvantaText variant="BodyLBold" textAlign="right" style={styles.value}>
      {value}
    </CorvantaText>
  </View>
);
