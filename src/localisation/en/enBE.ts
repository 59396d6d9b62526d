import type { Differences, Table } from '../texts';
import { enGB } from '.';

const differences: Differences = {};

export const enBE: Table = { ...enGB, ...differences };
