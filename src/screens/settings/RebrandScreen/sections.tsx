/*
 * Lists the sections of the component gallery, each with a name and a component that renders its
 * samples. A new sample needs an import and an entry here to appear in the list. The entries wrap
 * the samples in small components without props, so that all of them can be rendered in the same
 * way, even one that needs a prop of its own.
 */
import type { ComponentType } from 'react';

import { showAlert } from '@/platform/alerts';

import { RebrandAvatar } from './samples/RebrandAvatar';
import { RebrandBookingDetailScreen } from './samples/RebrandBookingDetailScreen';
import { RebrandBookingMagnet } from './samples/RebrandBookingMagnet';
import { RebrandButton } from './samples/RebrandButton';
import { RebrandCalendar } from './samples/RebrandCalendar';
import { RebrandCarousel } from './samples/RebrandCarousel';
import { RebrandConfirmationCode } from './samples/RebrandConfirmationCode';
import { RebrandDropdown } from './samples/RebrandDropdown';
import { RebrandFormInputs } from './samples/RebrandFormInputs';
import { RebrandHorizontalItemList } from './samples/RebrandHorizontalItemList';
import { RebrandIcon } from './samples/RebrandIcon';
import { RebrandLoader } from './samples/RebrandLoader';
import { RebrandMenu } from './samples/RebrandMenu';
import { RebrandNotification } from './samples/RebrandNotification';
import { RebrandNotificationBox } from './samples/RebrandNotificationBox';
import { RebrandPictogram } from './samples/RebrandPictogram';
import { RebrandRadioButton } from './samples/RebrandRadioButton';
import { RebrandRewardBannerButton } from './samples/RebrandRewardBannerButton';
import { RebrandSavedCards } from './samples/RebrandSavedCards';
import { RebrandSubscriptionCard } from './samples/RebrandSubscriptionCard';
import { RebrandSwipeableFlatList } from './samples/RebrandSwipeableFlatList';
import { RebrandTabView } from './samples/RebrandTabView';
import { RebrandText } from './samples/RebrandText';
import { RebrandTextWithIcon } from './samples/RebrandTextWithIcon';
import { RebrandTextWithSwitch } from './samples/RebrandTextWithSwitch';
import { RebrandTopNav } from './samples/RebrandTopNav';
import { RebrandTrainDisruption } from './samples/RebrandTrainDisruption';
import { RebrandWidget } from './samples/RebrandWidget';

/**
 * One entry of the list. The wrappers are created once, when the module loads, so their identity
 * stays the same between renders. Made anew on each render, they would remount the samples and
 * lose state such as the top bar's text.
 */
type Section = {
  /**
   * Free text that need not match the sample's file: CodeField shows RebrandConfirmationCode and
   * PaginatedScrollView shows RebrandSwipeableFlatList.
   */
  name: string;
  /**
   * Left out means closed; only Avatar sets it.
   */
  openByDefault?: boolean;
  /**
   * Takes no props. The capital letter lets it be used as a JSX tag after destructuring, where a
   * lower-case name would be read as a built-in element.
   */
  Samples: ComponentType;
};

/**
 * The sample top bar has nothing to close, so its close button raises an alert to show that the
 * handler was called. RebrandTopNav requires this prop, and its entry below passes it in.
 */
const closeTopNav = () => showAlert('Close Top Nav!');

/** Functions, so that a sample's code runs only when it is first shown. */
export const sections: Section[] = [
  { name: 'Avatar', openByDefault: true, Samples: () => <RebrandAvatar /> },
  { name: 'BookingMagnet', Samples: () => <RebrandBookingMagnet /> },
  { name: 'BookingDetailScreen', Samples: () => <RebrandBookingDetailScreen /> },
  { name: 'Button', Samples: () => <RebrandButton /> },
  { name: 'Calendar', Samples: () => <RebrandCalendar /> },
  { name: 'Carousel', Samples: () => <RebrandCarousel /> },
  { name: 'HorizontalItemList', Samples: () => <RebrandHorizontalItemList /> },
  { name: 'CodeField', Samples: () => <RebrandConfirmationCode /> },
  { name: 'Dropdown', Samples: () => <RebrandDropdown /> },
  { name: 'Form Inputs', Samples: () => <RebrandFormInputs /> },
  { name: 'Icon', Samples: () => <RebrandIcon /> },
  { name: 'CorvantaLoader', Samples: () => <RebrandLoader /> },
  { name: 'Menu', Samples: () => <RebrandMenu /> },
  { name: 'Notification Box', Samples: () => <RebrandNotificationBox /> },
  { name: 'Notification', Samples: () => <RebrandNotification /> },
  { name: 'Pictogram', Samples: () => <RebrandPictogram /> },
  { name: 'PaginatedScrollView', Samples: () => <RebrandSwipeableFlatList /> },
  { name: 'TabView', Samples: () => <RebrandTabView /> },
  { name: 'TextWithIcon', Samples: () => <RebrandTextWithIcon /> },
  { name: 'TextWithSwitch', Samples: () => <RebrandTextWithSwitch /> },
  { name: 'Text', Samples: () => <RebrandText /> },
  { name: 'TopNav', Samples: () => <RebrandTopNav onClose={closeTopNav} /> },
  { name: 'Train disruption', Samples: () => <RebrandTrainDisruption /> },
  { name: 'Saved Cards', Samples: () => <RebrandSavedCards /> },
  { name: 'Radio Button', Samples: () => <RebrandRadioButton /> },
  { name: 'Widget', Samples: () => <RebrandWidget /> },
  { name: 'SubscriptionCard', Samples: () => <RebrandSubscriptionCard /> },
  { name: 'RewardBannerButton', Samples: () => <RebrandRewardBannerButton /> },
];
