import { bundleSize } from './bundleSize';
import { coldStart } from './coldStart';
import { restore } from './restore';
import { smallChange } from './smallChange';
import type { Case } from './stage';
import { stationSearch } from './stationSearch';
import { texts } from './texts';

export const cases: Record<string, Case> = {
  coldStart,
  restore,
  smallChange,
  stationSearch,
  bundleSize,
  texts,
};
