import { json, notFound } from '../exchange';
import type { Service } from '../service';
import { getDisruption } from './disruption';

/** The operator's older services. Each has its own path, after the market. */
export const rest: Service = ({ path }, world) =>
  /^[^/]+\/disruption$/.test(path) ? json(getDisruption(world)) : notFound;
