import { Component, type ReactNode } from 'react';

import { userEnabledLogError } from '@/core/services/logError';

import { CrashNotice } from './CrashNotice';

type ErrorBoundaryProps = {
  /** Names the screen in the report. */
  screen?: string | null;
  viewableBooking?: { pnr?: string } | null;
  /** The notice then shows the logo where the bar would be. */
  hasNoNavigation?: boolean;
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
    this.logError(error);
  }

  override render() {
    const { hasNoNavigation = false, children } = this.props;
    return this.state.hasError ? <CrashNotice hasNoNavigation={hasNoNavigation} /> : children;
  }
}
