/*
 * Decides once, as the module loads, what the root component is: the app, with its navigation host
 * and rehearsal behind the splash, or the gallery if getStatesPage returns a page.
 */
import { Suspense } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { getStatesPage } from '@/components/shared/StatesPage';
import { NavigationHost } from '@/core/navigation/host';
import { WithScreenProviders } from '@/core/navigation/registry/WithScreenProviders';
import { Rehearsal } from '@/core/navigation/Rehearsal';
import { store } from '@/core/store/store';
import { KeyboardProvider } from '@/platform/keyboard';
import { BehindSplash } from '@/platform/splash';

import { SplashPicture } from './SplashPicture';

const App = () => (
  <KeyboardProvider>
    <BehindSplash picture={<SplashPicture />}>
      <NavigationHost splash={<SplashPicture />} />
      <Rehearsal />
    </BehindSplash>
  </KeyboardProvider>
);

/** Development builds can show the component gallery instead of the app. */
const getRoot = () => {
  const StatesPage = getStatesPage();
  if (!StatesPage) return App;
  // Wrapped once, outside the returned component: wrapping during a render would make a new
  // component type each time, and React would mount the page afresh and lose its state.
  const ProvidedPage = WithScreenProviders(store, () => <StatesPage />);
  return () => (
    <Suspense fallback={null}>
      <SafeAreaProvider>
        <ProvidedPage componentId="states" />
      </SafeAreaProvider>
    </Suspense>
  );
};

export const Root = getRoot();
