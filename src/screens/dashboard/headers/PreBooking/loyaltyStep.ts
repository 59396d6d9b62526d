/*
 * Turns the customer's account and the state of the loyalty service into a title, an optional
 * subtitle and at most one button. The checks run from guest to member to unknown, and what
 * remains is a customer who can join.
 */
import type { IconName } from '@/components/shared/Icon';
import type { UserState } from '@/data/customer/state';
import { i18n } from '@/localisation';

type LoyaltyStep = {
  title: string;
  subtitle?: string;
  /** Missing if there is nothing to suggest. */
  button?: {
    type: 'login' | 'joinClub' | 'seeCard';
    text: string;
    leftIcon?: IconName;
    rightIcon?: IconName;
  };
};

/** What the club suggests to this traveller next. */
export function getLoyaltyContent({
  account,
  isLoyaltyServiceUnavailable,
}: Pick<UserState, 'account' | 'isLoyaltyServiceUnavailable'>): LoyaltyStep {
  if (!account) {
    return {
      title: i18n.t('dashboard.preTravel.nonLoyalty.welcome'),
      button: { type: 'login', text: i18n.t('dashboard.preTravel.nonLoyalty.cta') },
    };
  }
  const club = i18n.t('dashboard.preTravel.clubCorvanta');
  const loyalty = account.profile?.loyalty;
  // Checked before the service's state, so a customer whose loyalty data is present keeps the card
  // during an outage.
  if (loyalty) {
    // A missing or empty tier name is replaced by the club's name, and the subtitle is then left
    // out so that it isn't shown twice.
    return {
      title: loyalty.tier?.name || club,
      subtitle: loyalty.tier?.name ? club : undefined,
      button: {
        type: 'seeCard',
        text: i18n.t('moreHeaders.digitalCard'),
        leftIcon: 'clubCardFilled',
      },
    };
  }
  // The customer may be a member already.
  if (isLoyaltyServiceUnavailable) return { title: club };
  return {
    title: club,
    subtitle: i18n.t('dashboard.preTravel.clubCorvanta.subtitle'),
    button: {
      type: 'joinClub',
      text: i18n.t('dashboard.preTravel.clubCorvanta.cta'),
      rightIcon: 'chevronRight',
    },
  };
}
