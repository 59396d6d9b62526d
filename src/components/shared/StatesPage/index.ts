import type { ComponentType } from 'react';

/** The page of all states is a tool of the browser. */
export const getStatesPage = (): ComponentType | undefined => undefined;
