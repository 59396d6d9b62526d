import type { ComponentType } from 'react';

import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { logoutUser } from '@/data/customer/logoutUser';

export interface WithTabBarProps {
  /** The market's code, for example "be-fr". */
  locale: string;
  logoutUser: () => Promise<void>;
}

/** Connects a screen to the store. It draws nothing: a screen's own options rule the tab bar. */
export const WithTabBar = <Props extends object>(Screen: ComponentType<Props & WithTabBarProps>) =>
  function Connected(props: Props) {
    const dispatch = useAppDispatch();
    const locale = useAppSelector(state => state.locale.locale);
    return <Screen {...props} locale={locale} logoutUser={() => dispatch(logoutUser())} />;
  };
