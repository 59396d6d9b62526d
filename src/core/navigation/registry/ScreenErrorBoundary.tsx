import { useContext } from 'react';
import type { ReactNode } from 'react';

import { ErrorBoundary } from '@/components/legacy/ErrorBoundary';
import { logError } from '@/core/services/logError';

import { SurroundingsContext } from '../frame/surroundings';
import { getOpenScreen } from '../openScreens';
import { NavigationContext } from '../useNavigation';

/**
 * If a screen can't be drawn, only that screen fails: the tabs stay and the traveller can go back.
 */
export const ScreenErrorBoundary = ({ children }: { children: ReactNode }) => {
  const componentId = useContext(NavigationContext);
  const { hasTopBar, goBack } = useContext(SurroundingsContext);
  const report = (error: unknown) =>
    logError(`${getOpenScreen(componentId)?.name} could not be drawn`, error);

  return (
    <ErrorBoundary hasNoNavigation={!hasTopBar} onGoBack={goBack} onError={report}>
      {children}
    </ErrorBoundary>
  );
};
