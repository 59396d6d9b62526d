import type { ReactNode } from 'react';

export type CollapsibleProps = { collapsed: boolean; testID?: string; children?: ReactNode };

export function Collapsible({ children }: CollapsibleProps) {
  return <>{children}</>;
}
