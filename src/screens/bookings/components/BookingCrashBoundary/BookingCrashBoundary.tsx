import { Component } from 'react';
import type { ReactNode } from 'react';

import { SENTRY_CONTEXT_TAG, toReport } from '@/core/services/logError';
import { crashReports } from '@/platform/crashReports';

type BookingCrashBoundaryProps = {
  /** Says in the report which screen has failed. */
  context: string;
  pnr: string;
  /** Stands in the screen's place until the traveller leaves. */
  fallback: ReactNode;
  /** Runs after the report. */
  onCrash?: () => void;
  children: ReactNode;
};

/** Reports a screen that can't draw its booking by the reference alone, which opens nothing. */
export class BookingCrashBoundary extends Component<
  BookingCrashBoundaryProps,
  { hasCrashed: boolean }
> {
  override state = { hasCrashed: false };

  static getDerivedStateFromError() {
    return { hasCrashed: true };
  }

  override componentDidCatch(thrown: unknown) {
    const { context, pnr, onCrash } = this.props;
    crashReports.captureError(toReport(thrown), { [SENTRY_CONTEXT_TAG]: context }, { pnr });
    onCrash?.();
  }

  override render() {
    return this.state.hasCrashed ? this.props.fallback : this.props.children;
  }
}
