import type { Answer } from './exchange';

/** What goes wrong between the app and a service, or only takes its time. */
export type Fault = FaultKind & {
  /** Every service when left out. */
  service?: string;
  /** Every operation when left out; the recorder lists the names. */
  operation?: string;
  /** How many requests it meets; every one when left out. */
  times?: number;
};

type FaultKind =
  | { kind: 'delay'; ms: number }
  /** The service does its work, and its answer waits until a person or a test lets it go. */
  | { kind: 'hold' }
  /** Errors stand beside whatever data the service answers with. */
  | { kind: 'errors'; errors: { message: string; extensions?: Record<string, unknown> }[] }
  /** This answer comes in place of the service's own. */
  | { kind: 'answer'; answer: Answer }
  /** The request is taken and never answered. */
  | { kind: 'silence' }
  /** The connection breaks, as without a network. */
  | { kind: 'drop' };

/** The faults that this request meets, and what is left for the next one. */
export function meetFaults(
  faults: readonly Fault[],
  service: string,
  operation: string,
): { met: Fault[]; left: Fault[] } {
  const isMet = (fault: Fault) =>
    (fault.service ?? service) === service && (fault.operation ?? operation) === operation;
  const met = faults.filter(isMet);
  const left = faults
    .map(fault =>
      isMet(fault) && fault.times !== undefined ? { ...fault, times: fault.times - 1 } : fault,
    )
    .filter(fault => fault.times !== 0);
  return { met, left };
}
