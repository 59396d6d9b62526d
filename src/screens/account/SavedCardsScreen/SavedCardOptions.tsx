/*
 * Offers what can be done with a saved card: view its details, delete it or cancel. It keeps no
 * state, and each button only calls back, so the caller decides what appears next.
 */
import { View } from 'react-native';

import { Button } from '@/components/shared/Button';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { Pictogram } from '@/components/shared/Pictogram';
import type { SavedCard } from '@/data/customer/state';
import { i18n } from '@/localisation';
import { getCardText } from '@/screens/account/components/cardBrands';

import { styles } from './SavedCardSheet.styles';

/**
 * onDelete only expresses the wish here. In the sheet it leads to the confirmation, and not yet to
 * the deletion.
 */
type SavedCardOptionsProps = {
  savedCard: SavedCard;
  onViewDetails: () => void;
  onDelete: () => void;
  onClose: () => void;
};

/**
 * The heading uses the same brand and number text as the details, so the card stays recognisable
 * from one content to the next.
 */
export const SavedCardOptions = ({
  savedCard: { variant, card },
  onViewDetails,
  onDelete,
  onClose,
}: SavedCardOptionsProps) => (
  <View style={styles.content}>
    <Pictogram icon="paymentCardDark" size={64} />
    <CorvantaText role="heading" variant="FunctionalHeadingS" textAlign="center" margin={0}>
      {getCardText({ variant, number: card?.number })}
    </CorvantaText>
    <View style={styles.buttons}>
      <Button
        variant="secondary"
        text={i18n.t('savedCards.button.viewDetails')}
        onPressHandler={onViewDetails}
      />
      <Button
        variant="secondary"
        text={i18n.t('savedCards.button.deleteCard')}
        onPressHandler={onDelete}
      />
      <Button
        variant="tertiaryBlue"
        text={i18n.t('savedPassengersVireo.editPassenger.cancel')}
        onPressHandler={onClose}
      />
    </View>
  </View>
);
