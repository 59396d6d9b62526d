import type { IconName } from '@/components/shared/Icon';
import type { Customer } from '@/data/customer/state';
import { i18n } from '@/localisation';

type LoyaltyStep = {
  type: 'login' | 'joinClub' | 'seeCard';
  title: string;
  subtitle?: string;
  cta: string;
  leftIcon?: IconName;
  rightIcon?: IconName;
};

/** What the club suggests to this traveller next. */
export function getLoyaltyContent(account: Customer | null): LoyaltyStep {
  if (!account) {
    return {
      type: 'login',
      title: i18n.t('dashboard.preTravel.nonLoyalty.welcome'),
      cta: i18n.t('dashboard.preTravel.nonLoyalty.cta'),
    };
  }
  const club = i18n.t('dashboard.preTravel.clubCorvanta');
  const loyalty = account.profile?.loyalty;
  return loyalty
    ? {
        type: 'seeCard',
        title: loyalty.tier?.name || club,
        subtitle: loyalty.tier?.name ? club : undefined,
        cta: i18n.t('moreHeaders.digitalCard'),
        leftIcon: 'clubCardFilled',
      }
    : {
        type: 'joinClub',
        title: club,
        subtitle: i18n.t('dashboard.preTravel.clubCorvanta.subtitle'),
        cta: i18n.t('dashboard.preTravel.clubCorvanta.cta'),
        rightIcon: 'chevronRight',
      };
}
