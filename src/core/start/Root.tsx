import { NavigationHost } from '@/core/navigation/host';

import { SplashPicture } from './SplashPicture';

export const Root = () => <NavigationHost splash={<SplashPicture />} />;
