import type { ComponentType } from 'react';

/** This page exists in the browser only. */
export const getStatesPage = (): ComponentType | undefined => undefined;
