import type { ReactNode } from 'react';
import type { ScrollViewProps } from 'react-native';

export type HorizontalItemListProps = ScrollViewProps & {
  children: ReactNode;
  showPreviousSize?: number;
  gap?: number;
  initialIndex?: number;
};

export function HorizontalItemList({ children }: HorizontalItemListProps) {
  return <>{children}</>;
}
