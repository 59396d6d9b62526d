import { ANDROID_STATUS_BAR_HEIGHT, IOS_STATUS_BAR_HEIGHT } from '@/components/shared/device';
import { isAndroid } from '@/config/device';

/** Stays free above a sheet of full height. */
export const STATUS_BAR_HEIGHT = isAndroid ? ANDROID_STATUS_BAR_HEIGHT : IOS_STATUS_BAR_HEIGHT;

/** The backdrop can be pressed, but not focused. */
export const backdrop = { 'aria-hidden': true, tabIndex: -1 } as const;

export const getModalId = (testID?: string) => (testID ? `action-sheet-${testID}` : 'action-sheet');
