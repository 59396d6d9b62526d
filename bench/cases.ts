import { bundleSize } from './bundleSize';
import { coldStart } from './coldStart';
import type { Case } from './stage';
import { texts } from './texts';

export const cases: Record<string, Case> = { coldStart, bundleSize, texts };
