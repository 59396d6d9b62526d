/*
 * Decides what a pass's card says and how its pill looks. The status picks a base entry, an active
 * pass close to its end gets a warning laid over it, and the type of pass adds its own title and
 * description. Translation keys are returned, not texts, so the caller fills in dates and months.
 * The moment can be passed in, which lets the card and the tests fix it.
 */
import dayjs from 'dayjs';
import type { ConfigType } from 'dayjs';

import type { IconName } from '@/components/shared/Icon';
import { Colours } from '@/components/shared/tokens';
import { ProfileSubscriptionStatus } from '@/data/schema/customerIdentity.generated';
import type { TranslationKey } from '@/localisation';

import type { PassType } from './passes';

type Pill = {
  /** Missing for a state that the app doesn't know. */
  title?: TranslationKey;
  colors: { background: string; border: string };
  icon: IconName;
};

type StatusConfig = Pill & { description: TranslationKey };

const { Messaging, Greyscale } = Colours;
const blue = { background: Messaging.InfoBlueLight, border: Messaging.InfoBlue };
const orange = { background: Messaging.WarningOrangeLight, border: Messaging.WarningOrange };
const green = { background: Messaging.SuccessGreenLight, border: Messaging.SuccessGreen };
const grey = { background: Greyscale.MistGrey, border: Greyscale.SteelGrey };

/**
 * The Record type demands an entry for each status of the schema, so a new one there is a type
 * error until it is added here.
 */
const statusConfig: Record<ProfileSubscriptionStatus, StatusConfig> = {
  NOT_STARTED: {
    title: 'viewSubscriptions.label.startingIn',
    description: 'viewSubscriptions.label.monthsStarting',
    colors: blue,
    icon: 'information',
  },
  PENDING_PAYMENT: {
    title: 'viewSubscriptions.label.paymentPending',
    description: 'viewSubscriptions.label.monthsStarting',
    colors: orange,
    icon: 'information',
  },
  ACTIVE: {
    title: 'viewSubscriptions.label.active',
    description: 'viewSubscriptions.label.monthsEnding',
    colors: green,
    icon: 'tickInCircle',
  },
  EXPIRED: {
    title: 'viewSubscriptions.label.expired',
    description: 'viewSubscriptions.label.monthsEnding',
    colors: grey,
    icon: 'pastBooking',
  },
  CANCELLED: {
    title: 'viewSubscriptions.label.expired',
    description: 'viewSubscriptions.label.monthsEnding',
    colors: grey,
    icon: 'warningTriangle',
  },
};

/**
 * Has no title, which makes the card show the status as the service sent it.
 */
const unknownStatus: StatusConfig = {
  description: 'viewSubscriptions.label.monthsEnding',
  colors: grey,
  icon: 'information',
};

/**
 * A Pill without a description: laid over the ACTIVE entry, it leaves the line about the end date
 * as it was.
 */
const expiryWarning: Pill = {
  title: 'viewSubscriptions.label.expiresIn',
  colors: orange,
  icon: 'warningTriangle',
};

const passTexts = {
  Frequent: {
    passTitle: 'viewSubscriptions.label.frequentPassTitle',
    passDescription: 'viewSubscriptions.label.frequentPassSubtitle',
  },
  Premium: {
    passTitle: 'viewSubscriptions.label.premiumPassTitle',
    passDescription: 'viewSubscriptions.label.premiumPassSubtitle',
  },
} as const;

/** What a pass's card says, and the colours of its state. An active pass warns in its last month. */
export function getCardConfig(
  status: ProfileSubscriptionStatus | null,
  endDate: ConfigType,
  subscriptionType: PassType,
  now = dayjs(),
) {
  // For an end at 30 April 12:00 the month begins just after 30 March 12:00 and includes 30 April
  // 12:00 itself. A null endDate makes an invalid date, which compares as false, so no warning
  // appears.
  const isLastMonth =
    now.isAfter(dayjs(endDate).subtract(1, 'month')) && !now.isAfter(dayjs(endDate));
  // The service may send a status that the type doesn't list. Looking at own keys only keeps
  // inherited names such as toString from counting as known.
  const isKnown = status !== null && Object.hasOwn(statusConfig, status);
  // Later spreads win, so the warning has to follow the status entry. When its condition is false,
  // spreading it adds nothing.
  return {
    ...(isKnown ? statusConfig[status] : unknownStatus),
    ...(status === ProfileSubscriptionStatus.ACTIVE && isLastMonth && expiryWarning),
    ...passTexts[subscriptionType],
  };
}
