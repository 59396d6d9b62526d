import { Component } from 'react';
import type { ReactNode } from 'react';

import { userEnabledLogError } from '@/core/services/logError';

import { CrashNotice } from './CrashNotice';

type ErrorBoundaryProps = {
  /** Identifies the screen in the report. */
  screen?: string | null;
  viewableBooking?: { pnr?: string } | null;
  /** The notice then shows the logo where the top bar would be. */
  hasNoNavigation?: boolean;
  /** Adds a "Go back" button to the notice. */
  onGoBack?: () => void;
  /** Replaces the boundary's own report, which is only sent with the traveller's consent. */
  onError?: (error: unknown) => void;
  children: ReactNode;
};

/** Shows a notice if its content can't be drawn. The rest of the app keeps working. */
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
