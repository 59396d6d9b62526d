import { ApolloProvider } from '@apollo/client/react';
import type { ComponentType } from 'react';
import { Provider } from 'react-redux';

import { FeedbackStateProvider } from '@/components/shared/FeedbackMessage';
import type { store as theStore } from '@/core/store/store';
import { createApolloClient } from '@/data/clients/createApolloClient';
import { ScreenSafeArea } from '@/platform/safeArea';

import { NavigationContext } from '../useNavigation';

/** One client for all screens. */
const screenGraphQLClient = createApolloClient();

/** Gives a screen all that it needs around it; a toast belongs to the one screen that shows it. */
export const WithScreenProviders = <Props extends { componentId: string }>(
  store: typeof theStore,
  Screen: ComponentType<Props>,
) => {
  const ProvidedScreen = (props: Props) => (
    <NavigationContext value={props.componentId}>
      <ApolloProvider client={screenGraphQLClient}>
        <Provider store={store}>
          <FeedbackStateProvider>
            <ScreenSafeArea style={{ height: '100%' }}>
              <Screen {...props} />
            </ScreenSafeArea>
          </FeedbackStateProvider>
        </Provider>
      </ApolloProvider>
    </NavigationContext>
  );
  return ProvidedScreen;
};
