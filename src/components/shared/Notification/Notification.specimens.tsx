/*
 * Sample notifications for a page of component states. They start with the four variants, go on to
 * options such as an action, a missing icon and the fade, and end with the bare box and a long
 * German text.
 */
import { CorvantaText } from '@/components/shared/CorvantaText';
import type { Specimens } from '@/components/shared/StatesPage/specimens';

import { Notification } from './Notification';
import { NotificationBox } from './NotificationBox';

/**
 * The button only appears if there is an action, so the samples pass one that does nothing.
 */
const ignorePress = () => {};

export const specimens: Specimens = {
  warning: {
    Draw: () => (
      <Notification variant="warning" title="Only two seats left">
        <CorvantaText variant="BodyMCollapsed">We can hold them for ten minutes.</CorvantaText>
      </Notification>
    ),
  },
  info: { Draw: () => <Notification variant="info" title="Gates close 30 minutes before" /> },
  success: { Draw: () => <Notification variant="success" title="Your seats are changed" /> },
  error: { Draw: () => <Notification variant="error" title="We can't find this booking" /> },
  'with an action': {
    // The height of 20 replaces the default of 16 for the left icon, whose width stays 16. The
    // button holds nothing but an icon, so its label is what names it to a screen reader.
    Draw: () => (
      <Notification
        variant="error"
        title="Passport details missing"
        titleVariant="BodyLBold"
        iconHeight={20}
        action={ignorePress}
        actionIcon="chevronRight"
        actionAccessibilityLabel="Add passport details"
      >
        <CorvantaText>Add them before you travel.</CorvantaText>
      </Notification>
    ),
  },
  'without an icon': {
    // Without an icon and a title, the text is the only content and starts right at the padding of
    // the box.
    Draw: () => (
      <Notification variant="info" hideNotificationIcon>
        <CorvantaText>Children under four travel on a lap.</CorvantaText>
      </Notification>
    ),
  },
  'fading in': { Draw: () => <Notification variant="info" title="New" fadeIn /> },
  'box alone': {
    // The box brings the colours, the border and the padding, but no icon, even though its variant
    // has one.
    Draw: () => (
      <NotificationBox variant="warning">
        <CorvantaText>Groups of ten and more book by phone.</CorvantaText>
      </NotificationBox>
    ),
  },
  'long German text': {
    // The texts get the width that the icon and the button leave over, so the long compound words
    // have to fit into a narrow column.
    Draw: () => (
      <Notification
        variant="warning"
        title="Personalausweis- und Reisepassinformationen unvollständig"
        action={ignorePress}
        actionIcon="chevronRight"
        actionAccessibilityLabel="Reisepassinformationen vervollständigen"
      >
        <CorvantaText variant="BodyMCollapsed">
          Vervollständigen Sie die Reisepassinformationen aller Mitreisenden vor der Abfahrt.
        </CorvantaText>
      </Notification>
    ),
  },
};
