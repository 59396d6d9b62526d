import { getStatesPage } from '@/components/shared/StatesPage';
import { NavigationHost } from '@/core/navigation/host';

import { SplashPicture } from './SplashPicture';

/** Development builds can show the pages of components in place of the app. */
const StatesPage = getStatesPage();

export const Root = StatesPage ?? (() => <NavigationHost splash={<SplashPicture />} />);
