import type { Differences, Table } from '../texts';
import { nlBE } from '.';

const differences: Differences = {};

export const nlNL: Table = { ...nlBE, ...differences };
