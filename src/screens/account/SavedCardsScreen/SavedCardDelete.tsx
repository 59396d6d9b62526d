/*
 * Asks for confirmation before a saved card is deleted. It only draws the question and reports the
 * answer through its callbacks, so the deletion itself and the closing of the sheet are up to the
 * caller.
 */
import { View } from 'react-native';

import { Button } from '@/components/shared/Button';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { Pictogram } from '@/components/shared/Pictogram';
import type { SavedCard } from '@/data/customer/state';
import { i18n } from '@/localisation';
import { getCardBrand } from '@/screens/account/components/cardBrands';

import { styles } from './SavedCardSheet.styles';

/**
 * While isDeleting is true the delete button is disabled, so a second deletion can't be started
 * from here. Cancel stays usable.
 */
type SavedCardDeleteProps = {
  savedCard: SavedCard;
  isDeleting: boolean;
  onDelete: () => void;
  onClose: () => void;
};

/**
 * The question names the card by brand and number. Without card data the number is left empty and
 * the brand still stands.
 */
export const SavedCardDelete = ({
  savedCard: { variant, card },
  isDeleting,
  onDelete,
  onClose,
}: SavedCardDeleteProps) => (
  <View style={styles.content}>
    <Pictogram icon="informationDark" size={68} />
    <CorvantaText role="heading" variant="FunctionalHeadingS" textAlign="center" margin={0}>
      {i18n.t('savedCard.confirmDelete.title')}
    </CorvantaText>
    <CorvantaText textAlign="center">
      {i18n.t('savedCard.confirmDelete.description', {
        cardName: getCardBrand(variant).name,
        cardNumber: card?.number ?? '',
      })}
    </CorvantaText>
    <View style={styles.buttons}>
      <Button
        variant="secondary"
        text={i18n.t('savedCard.confirmDelete.button')}
        disabled={isDeleting}
        onPressHandler={onDelete}
      />
      <Button variant="tertiaryBlue" text={i18n.t('common.cancel')} onPressHandler={onClose} />
    </View>
  </View>
);
