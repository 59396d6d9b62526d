import type { Differences, Table } from '../texts';
import { enGB } from '.';

const differences: Differences = {};

export const enUS: Table = { ...enGB, ...differences };
