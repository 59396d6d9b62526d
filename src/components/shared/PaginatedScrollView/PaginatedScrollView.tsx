import type { ReactNode } from 'react';

export type PaginatedScrollViewProps = {
  testID?: string;
  /** One entry for each page; only their number counts. */
  data: readonly unknown[];
  children?: ReactNode;
  /** The colour of the dots. */
  variant?: string;
  /** Shows the dots and lets the pages scroll. */
  showPagniation?: boolean;
  onScroll?: (offset: number) => void;
};

export function PaginatedScrollView({ children }: PaginatedScrollViewProps) {
  return <>{children}</>;
}
