/*
 * Returns the scene's content unwrapped; only the web variant uses isActive.
 */
import type { ReactNode } from 'react';

type SceneProps = { isActive: boolean; children: ReactNode };

export function Scene({ children }: SceneProps) {
  return children;
}
