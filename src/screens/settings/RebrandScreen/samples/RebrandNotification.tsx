/*
 * Shows a list of fixed notifications and, at the end, one that changes when its action is
 * pressed. All of them go through Sample, which fills in the warning title and variant and turns
 * the body text into the notification's children.
 */
import { useState } from 'react';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { Notification } from '@/components/shared/Notification';
import type { NotificationProps } from '@/components/shared/Notification';
import { showAlert } from '@/platform/alerts';

/**
 * Every prop is optional here because Sample supplies the title and variant. The body is not a
 * prop of Notification itself.
 */
type SampleProps = Partial<NotificationProps> & { body?: string };

const spokenAction = {
  actionAccessibilityHint: 'Example of an accessibility hint',
  actionAccessibilityLabel: 'Example of an accessibility label',
};

/**
 * Spread into several samples, so they share one action, icon and spoken text.
 */
const alertAction: SampleProps = {
  ...spokenAction,
  action: () => showAlert('An action has been fired'),
  actionIcon: 'bin',
};

/**
 * An entry without a title or variant shows as a warning.
 */
const samples: SampleProps[] = [
  { body: 'Warning notification' },
  { title: 'Information', variant: 'info', body: 'Information notification' },
  { title: 'Success', variant: 'success', body: 'Success notification' },
  { title: 'Error', variant: 'error', body: 'Error notification' },
  { title: 'No Children' },
  {
    notificationIcon: 'arrowDown',
    body: 'With custom icon and a very long description to demonstrate how the notification will look',
  },
  { hideNotificationIcon: true, body: 'Without icon' },
  { hideNotificationIcon: true, ...alertAction, body: 'With action' },
  { ...alertAction, body: 'With action and notification icon' },
  { hideNotificationIcon: true, ...alertAction, body: 'With interactive message, press here!' },
];

export function RebrandNotification() {
  // Picks the variant, text and fadeIn of the last sample together, so one press switches all
  // three and the next press switches them back.
  const [isFadedIn, setIsFadedIn] = useState(false);
  return (
    <>
      {samples.map((sample, index) => (
        <Sample key={index} {...sample} />
      ))}
      <Sample
        {...spokenAction}
        title="Fade in"
        variant={isFadedIn ? 'warning' : 'info'}
        fadeIn={isFadedIn}
        action={() => setIsFadedIn(!isFadedIn)}
        actionIcon="train"
        body={isFadedIn ? 'Notification faded in!' : 'Press to fade in!'}
      />
    </>
  );
}

/**
 * The spread comes after the defaults, so that a sample's own title and variant win. Without a
 * body, no text element is created.
 */
const Sample = ({ body, ...notification }: SampleProps) => (
  <Notification title="Warning" variant="warning" {...notification}>
    {body && <CorvantaText variant="BodyMCollapsed">{body}</CorvantaText>}
  </Notification>
);
