import type { ReactNode } from 'react';

/** A phone takes the tabs that are out of view off the screen by itself. */
export const TabPlace = ({ children }: { children: ReactNode }) => children;
