/*
 * Gives each notification variant its box colours and its default icon. The type of the variant
 * names is derived from the keys, so a new entry also becomes a permitted variant.
 */
import type { IconName } from '@/components/shared/Icon';
import { Colours } from '@/components/shared/tokens';

const { Messaging } = Colours;

type Look = { backgroundColor: string; borderColor: string; icon: IconName };

/**
 * Checked against the look, but the keys keep their exact names, which the type below relies on.
 */
export const variantMapper = {
  warning: {
    backgroundColor: Messaging.WarningOrangeLight,
    borderColor: Messaging.WarningOrange,
    icon: 'warningTriangle',
  },
  info: {
    backgroundColor: Messaging.InfoBlueLight,
    borderColor: Messaging.InfoBlue,
    icon: 'information',
  },
  success: {
    backgroundColor: Messaging.SuccessGreenLight,
    borderColor: Messaging.SuccessGreen,
    icon: 'tickInCircle',
  },
  error: {
    backgroundColor: Messaging.ErrorRedLight,
    borderColor: Messaging.ErrorRed,
    icon: 'information',
  },
} satisfies Record<string, Look>;

export type NotificationVariant = keyof typeof variantMapper;
