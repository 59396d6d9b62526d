import type { Differences, Table } from '../texts';
import { frBE } from '.';

const differences: Differences = {};

export const frFR: Table = { ...frBE, ...differences };
