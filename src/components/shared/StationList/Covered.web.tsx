import type { CSSProperties, ReactNode } from 'react';

type CoveredProps = { isCovered: boolean; children: ReactNode };

/** Out of reach for the keyboard, screen readers and the browser's search while it is covered. */
export const Covered = ({ isCovered, children }: CoveredProps) => (
  <div style={isCovered ? hidden : shown}>{children}</div>
);

const shown: CSSProperties = { display: 'flex', flexDirection: 'column', flex: 1, minHeight: 0 };
const hidden: CSSProperties = { ...shown, visibility: 'hidden' };
