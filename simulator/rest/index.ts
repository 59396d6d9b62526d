import { json, notFound } from '../exchange';
import type { Service } from '../service';
import { getDisruption } from './disruption';

/** The operator's older services: one path for each, behind the market that asks. */
export const rest: Service = ({ path }, world) =>
  /^[^/]+\/disruption$/.test(path) ? json(getDisruption(world)) : notFound;
