import type { ComponentType } from 'react';

import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { logoutUser } from '@/data/customer/logoutUser';

export interface WithTabBarProps {
  /** The market's code, for example "be-fr". */
  locale: string;
  logoutUser: () => Promise<void>;
}

/**
 * Passes a screen the market and the sign-out. Despite its name it has nothing to do with the tab
 * bar, which the screen's own options control.
 */
export const WithTabBar = <Props extends object>(Screen: ComponentType<Props & WithTabBarProps>) =>
  function Connected(props: Props) {
    const dispatch = useAppDispatch();
    const locale = useAppSelector(state => state.locale.locale);
    return <Screen {...props} locale={locale} logoutUser={() => dispatch(logoutUser())} />;
  };
