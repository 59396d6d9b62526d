import { useNavigationState, useRoute } from '@react-navigation/native';
import type { CSSProperties, ReactNode } from 'react';

/** Out of view, a tab is out of reach too: for the keyboard, for screen readers and for a search. */
export const TabPlace = ({ children }: { children: ReactNode }) => {
  const { key } = useRoute();
  const isSelected = useNavigationState(({ routes, index }) => routes[index]?.key === key);
  return <div style={{ ...fill, visibility: isSelected ? undefined : 'hidden' }}>{children}</div>;
};

const fill: CSSProperties = { position: 'absolute', inset: 0 };
