import { bundleSize } from './bundleSize';
import { coldStart } from './coldStart';
import type { Case } from './stage';

export const cases: Record<string, Case> = { coldStart, bundleSize };
