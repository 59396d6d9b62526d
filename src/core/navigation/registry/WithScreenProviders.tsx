import { ApolloProvider } from '@apollo/client/react';
import { useSyncExternalStore } from 'react';
import type { ComponentType } from 'react';
import { Provider } from 'react-redux';

import { FeedbackStateProvider } from '@/components/shared/FeedbackMessage';
import { onReturnToApp } from '@/core/services/onReturn';
import type { store as theStore } from '@/core/store/store';
import { getMinute } from '@/data/bookings/selectors';
import { createApolloClient } from '@/data/clients/createApolloClient';
import { ScreenSafeArea } from '@/platform/safeArea';

import { NavigationContext } from '../useNavigation';
import { ScreenErrorBoundary } from './ScreenErrorBoundary';

/** Shared by all screens. */
const screenGraphQLClient = createApolloClient();
// By the next visit, other days may be on sale than those that it remembers.
onReturnToApp(() => void screenGraphQLClient.cache.reset());

/** Wraps a screen in everything it needs. Each screen has its own toast. */
export const WithScreenProviders = <Props extends { componentId: string }>(
  store: typeof theStore,
  Screen: ComponentType<Props>,
) => {
  const followStore = (redraw: () => void) => store.subscribe(redraw);
  const getMarket = () => store.getState().locale.locale;

  const ProvidedScreen = (props: Props) => {
    // Texts are looked up during rendering, so every screen has to render again when the market
    // changes.
    useSyncExternalStore(followStore, getMarket);
    // What it shows depends on the time, which has gone on while the phone was locked.
    useSyncExternalStore(onReturnToApp, getMinute);
    return (
      <NavigationContext value={props.componentId}>
        <ApolloProvider client={screenGraphQLClient}>
          <Provider store={store}>
            <FeedbackStateProvider>
              <ScreenSafeArea style={{ height: '100%' }}>
                <ScreenErrorBoundary>
                  <Screen {...props} />
                </ScreenErrorBoundary>
              </ScreenSafeArea>
            </FeedbackStateProvider>
          </Provider>
        </ApolloProvider>
      </NavigationContext>
    );
  };
  return ProvidedScreen;
};
