import { useNavigationState, useRoute } from '@react-navigation/native';
import type { CSSProperties, ReactNode } from 'react';

/**
 * Hides an inactive tab from the keyboard, from screen readers and from the browser's search too.
 */
export const TabPlace = ({ children }: { children: ReactNode }) => {
  const { key } = useRoute();
  const isSelected = useNavigationState(({ routes, index }) => routes[index]?.key === key);
  return <div style={{ ...fill, visibility: isSelected ? undefined : 'hidden' }}>{children}</div>;
};

const fill: CSSProperties = { position: 'absolute', inset: 0 };
