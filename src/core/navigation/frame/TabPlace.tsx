import type { ReactNode } from 'react';

/** Phones hide inactive tabs by themselves. */
export const TabPlace = ({ children }: { children: ReactNode }) => children;
