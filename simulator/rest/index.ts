/*
 * Routes the older services: travel documents by POST, and the disruption notice.
 */
import { json, notFound } from '../exchange';
import type { Service } from '../service';
import { getDisruption } from './disruption';
import { recordTravelDocument } from './travelDocuments';

/** The operator's older services. */
export const rest: Service = (question, world) => {
  const { method, path } = question;
  if (method === 'POST' && path === 'passenger-information') {
    return recordTravelDocument(question, world);
  }
  // Exactly one segment may precede it: "a/disruption" matches, "a/b/disruption" doesn't.
  return /^[^/]+\/disruption$/.test(path) ? json(getDisruption(world)) : notFound;
};
