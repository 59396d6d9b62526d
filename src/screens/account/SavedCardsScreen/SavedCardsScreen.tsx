/*
 * Shows the customer's saved payment cards in a scrolling list and lets one be opened in a sheet
 * to be deleted. The list, the deletion and its progress come from useSavedCards, while this
 * component keeps just the pressed card and whether the sheet is up. Pressing a card sets both,
 * and the sheet's delete button hands that same card to remove. When the hook reports that there
 * is nothing to show because loading failed, the screen passes a message to its opener and closes
 * itself.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { SAVED_CARDS_SCREEN, useTrackScreenView } from '@/analytics';
import { CorvantaLoader } from '@/components/shared/CorvantaLoader';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { Pictogram } from '@/components/shared/Pictogram';
import { Colours, opacity, spaceTokens } from '@/components/shared/tokens';
import type { ScreenComponent } from '@/core/navigation/navigator';
import { useNavigation } from '@/core/navigation/useNavigation';
import { explainFailure } from '@/data/clients';
import type { SavedCard } from '@/data/customer/state';
import { i18n } from '@/localisation';
import { EmptyList } from '@/screens/account/components/EmptyList';
import { SavedPaymentCard } from '@/screens/account/components/SavedPaymentCard';

import { SavedCardSheet } from './SavedCardSheet';
import { useSavedCards } from './useSavedCards';

const { MistGrey, SilverGrey, White } = Colours.Greyscale;

/** Cards are saved while paying for a booking. Here they can be looked at and deleted. */
export const SavedCardsScreen: ScreenComponent<'SavedCardsScreen'> = ({ onReturnError }) => {
  useTrackScreenView(SAVED_CARDS_SCREEN);
  const { isOpen, pop } = useNavigation();
  // While `cards` is undefined the loader covers the screen, and an empty array shows the text for
  // no cards instead. The two must stay apart, or a customer would read that there are no cards
  // while they are still loading.
  const { cards, remove, isDeleting } = useSavedCards(error => {
    // The failure may arrive after the customer has left. Popping then would act on a screen that
    // is no longer open.
    if (!isOpen()) return;
    onReturnError?.(explainFailure(error, 'accounts.feedback.generalError'));
    void pop();
  });
  // The card itself, since its place in the list changes when another one is deleted.
  const [selected, setSelected] = useState<SavedCard>();
  // Kept apart from `selected`, which stays set on closing, so the sheet still has its card to
  // draw while it goes away.
  const [isSheetVisible, setIsSheetVisible] = useState(false);

  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.header}>
          <Pictogram icon="paymentCardDark" size={40} />
          <CorvantaText role="heading" variant="BodyLBold" style={styles.title}>
            {i18n.t('savedCards.instructions.title')}
          </CorvantaText>
        </View>
        <CorvantaText style={styles.instructions}>
          {i18n.t('savedCards.instructions.text')}
        </CorvantaText>
        {cards?.length === 0 && (
          <EmptyList text={i18n.t('savedCards.instructions.noCards')} ground={MistGrey} />
        )}
        {cards?.map(saved => (
          <SavedPaymentCard
            key={saved.recurringDetailReference}
            cardType={saved.variant}
            cardNumber={saved.card?.number ?? ''}
            expiryMonth={saved.card?.expiryMonth ?? ''}
            expiryYear={saved.card?.expiryYear ?? ''}
            onPress={() => {
              // Both updates are batched into one render, so the sheet does not appear with the
              // card pressed before.
              setSelected(saved);
              setIsSheetVisible(true);
            }}
          />
        ))}
      </ScrollView>
      {!cards && <CorvantaLoader overlay backgroundColor={opacity(White, 50)} />}
      {selected && (
        <SavedCardSheet
          savedCard={selected}
          isVisible={isSheetVisible}
          isDeleting={isDeleting}
          onClose={() => setIsSheetVisible(false)}
          onDelete={() => void remove(selected)}
        />
      )}
    </View>
  );
};

// A function, so the title is translated when the options are asked for and not when the module
// loads.
SavedCardsScreen.options = () => ({
  topBar: {
    title: { text: i18n.t('accounts.label.savedCards') },
    background: Colours.Core.CoreNavy,
  },
});

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { gap: spaceTokens.s, padding: spaceTokens.m, paddingBottom: spaceTokens.xl },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaceTokens.s,
    paddingBottom: spaceTokens.s,
    borderBottomWidth: 1,
    borderColor: SilverGrey,
  },
  title: { flex: 1 },
  instructions: { marginBottom: spaceTokens.xs },
});
