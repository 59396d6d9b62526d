import { Component, type ReactNode } from 'react';

import { userEnabledLogError } from '@/core/services/logError';

import { CrashNotice } from './CrashNotice';

type ErrorBoundaryProps = {
  /** Names the screen in the report. */
  screen?: string | null;
  viewableBooking?: { pnr?: string } | null;
  /** The notice then shows the logo where the bar would be. */
  hasNoNavigation?: boolean;
  /** The notice then has a button for it. */
  onGoBack?: () => void;
  /** Reports the failure instead of the boundary, which does it only with the traveller's consent. */
  onError?: (error: unknown) => void;
  children: ReactNode;
};

/** Keeps a failure of its content to itself: the notice takes that place, and the app goes on. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { hasError: boolean }> {
  override state = { hasError: false };

  static getDerivedStateFromError() {
    return { hasError: true };
  }

  logError(error: unknown) {
    const { screen = null, viewableBooking } = this.props;
    userEnabledLogError(`
      screen=${screen},
      viewableBookingPnr=${viewableBooking?.pnr || null},
      error=${String(error)}
    `);
  }

  override componentDidCatch(error: unknown) {
    const { onError = (failure: unknown) => this.logError(failure) } = this.props;
    onError(error);
  }

  override render() {
    const { hasNoNavigation = false, onGoBack, children } = this.props;
    if (!this.state.hasError) return children;
    return <CrashNotice hasNoNavigation={hasNoNavigation} onGoBack={onGoBack} />;
  }
}
