/*
 * The props shared by the native and web links; onPress is required because the web link also
 * calls it on Enter.
 */
import type { ReactNode } from 'react';

export type InlineLinkProps = { children: ReactNode; onPress: () => void; testID?: string };
