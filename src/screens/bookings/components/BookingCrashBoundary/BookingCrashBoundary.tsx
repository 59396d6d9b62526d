import { Component } from 'react';
import type { ReactNode } from 'react';

import { SENTRY_CONTEXT_TAG, toReport } from '@/core/services/logError';
import { crashReports } from '@/platform/crashReports';

type BookingCrashBoundaryProps = {
  /** Identifies the screen in the report. */
  context: string;
  pnr: string;
  /** Shown instead of the screen until the traveller leaves. */
  fallback: ReactNode;
  children: ReactNode;
};

/**
 * Reports a booking that can't be shown. The report contains only the reference, which isn't enough
 * to open the booking.
 */
export class BookingCrashBoundary extends Component<
  BookingCrashBoundaryProps,
  { hasCrashed: boolean }
> {
  override state = { hasCrashed: false };

  static getDerivedStateFromError() {
    return { hasCrashed: true };
  }

  override componentDidCatch(thrown: unknown) {
    const { context, pnr } = this.props;
    crashReports.captureError(toReport(thrown), { [SENTRY_CONTEXT_TAG]: context }, { pnr });
  }

  override render() {
    return this.state.hasCrashed ? this.props.fallback : this.props.children;
  }
}
