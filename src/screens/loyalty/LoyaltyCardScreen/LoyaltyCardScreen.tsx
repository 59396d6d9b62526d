/*
 * Connects the membership card to the store, the navigation and analytics, and leaves the drawing
 * to LoyaltyCard. The customer's tier code picks the design, and the card follows the store, so a
 * refetch on opening can still change what is drawn. The bars and the overview event stay with the
 * design of the first render instead. Holding the card reports back through trackHold, which hides
 * the top bar for that time.
 */
import { useContext, useEffect, useState } from 'react';

import { ANALYTICS_EVENT, sendDataLayer } from '@/analytics';
import cross from '@/assets/cross.png';
import { useTopBarPress } from '@/components/shared/useTopBarPress';
import { StackPlaceContext } from '@/core/navigation/frame/surroundings';
import type { ScreenComponent } from '@/core/navigation/navigator';
import { showModal } from '@/core/navigation/navigator';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useAppSelector } from '@/core/store/hooks';
import { refetchCustomer } from '@/data/customer/refetchCustomer';
import {
  cardTypes,
  getCardDesign,
  getLoyaltyCardConfig,
  getLoyaltyModalProps,
} from '@/screens/loyalty/cardTypes';

import { LoyaltyCard } from './components/LoyaltyCard';
import { groupMembershipNumber } from './groupMembershipNumber';

/** The older membership card, which is shown to staff. Only links open it. */
export const LoyaltyCardScreen: ScreenComponent<'LoyaltyCardScreen'> = () => {
  const { dismissModal, mergeOptions } = useNavigation();
  const isModal = useContext(StackPlaceContext) === 'modal';
  const account = useAppSelector(state => state.user.account);
  const loyalty = account?.profile?.loyalty;
  // An empty code counts as none, because || is used rather than ??. Guests and customers without
  // a tier both get 'Preloader'.
  const cardType = loyalty?.tier?.code || 'Preloader';
  const design = getCardDesign(cardType);

  // The event and the bars' colours belong to the card as it was opened, even if the tier changes.
  const [opened] = useState({ cardType, card: cardTypes[design] });
  // Runs once on mount. The void makes the effect return undefined, as React would take a returned
  // promise for a cleanup function.
  useEffect(() => void refetchCustomer(), []);
  useEffect(() => {
    const { statusBarTextColorScheme, navBarButtonColor } = opened.card;
    mergeOptions({
      statusBar: { style: statusBarTextColorScheme },
      topBar: {
        backButton: { colour: navBarButtonColor },
        // A link can also open the card as a modal, which has no back button.
        rightButtons: isModal ? [{ id: 'close', icon: cross, colour: navBarButtonColor }] : [],
      },
    });
  }, [mergeOptions, opened, isModal]);
  useEffect(() => {
    void sendDataLayer({
      event: ANALYTICS_EVENT.LOYALTY_CARD_OVERVIEW,
      cardType: opened.cardType,
    });
  }, [opened]);
  useTopBarPress(buttonId => {
    if (buttonId === 'close') void dismissModal();
  });

  // Uses the current design, not the opened one, so the back matches the card on screen. Without a
  // config for the design, nothing opens.
  const showCardBenefits = () => {
    const config = getLoyaltyCardConfig(design);
    if (config) void showModal({ stack: [getLoyaltyModalProps(config)] });
  };

  // Called with true at the start of a hold and false at its end, so the bar comes back and both
  // moments are tracked.
  const trackHold = (showCard: boolean) => {
    mergeOptions({ topBar: { visible: !showCard } });
    void sendDataLayer({ event: ANALYTICS_EVENT.LOYALTY_CARD_VALIDATION, showCard });
  };

  return (
    <LoyaltyCard
      card={cardTypes[design]}
      userName={account ? `${account.firstName ?? ''} ${account.lastName ?? ''}` : ''}
      membershipNo={groupMembershipNumber(loyalty?.membershipNumber)}
      validity={loyalty?.membershipEndDateTime}
      // Without a tier, the card has no back.
      showCardBenefits={design === 'Preloader' ? undefined : showCardBenefits}
      onHold={trackHold}
    />
  );
};

LoyaltyCardScreen.options = () => ({
  statusBar: { drawBehind: true },
  topBar: {
    visible: true,
    drawBehind: true,
    background: 'transparent',
    title: { text: '' },
    backButton: { visible: true },
  },
  bottomTabs: { visible: false, drawBehind: true },
});
