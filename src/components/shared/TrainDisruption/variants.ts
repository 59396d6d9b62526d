/*
 * Gives the icon, accent colour and background of each disruption variant. Both tables are records
 * over the same union, so a new variant doesn't compile until both have it.
 */
import type { IconName } from '@/components/shared/Icon';
import { Colours } from '@/components/shared/tokens';

const { Messaging } = Colours;

export type DisruptionVariant = 'error' | 'info' | 'warning';

/**
 * The card uses `color` for its border as well.
 */
export const disruptionIcons: Record<DisruptionVariant, { icon: IconName; color: string }> = {
  error: { icon: 'errorFilled', color: Messaging.ErrorRed },
  info: { icon: 'infoFilled', color: Messaging.InfoBlue },
  warning: { icon: 'warningTriangleFilled', color: Messaging.WarningOrange },
};

export const grounds: Record<DisruptionVariant, string> = {
  error: Messaging.ErrorRedLight,
  info: Messaging.InfoBlueLight,
  warning: Messaging.WarningOrangeLight,
};
