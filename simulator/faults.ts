import type { Answer } from './exchange';

/** A failure or delay between the app and a service. */
export type Fault = FaultKind & {
  /** By default all services. */
  service?: string;
  /** By default all operations. The recorder lists their names. */
  operation?: string;
  /** The number of requests affected. By default all. */
  times?: number;
};

type FaultKind =
  | { kind: 'delay'; ms: number }
  /**
   * The service handles the request, but its response is held back until a person or a test
   * releases it.
   */
  | { kind: 'hold' }
  /** Adds errors to the service's response. */
  | { kind: 'errors'; errors: { message: string; extensions?: Record<string, unknown> }[] }
  /** Replaces the service's response. */
  | { kind: 'answer'; answer: Answer }
  /** Accepts the request but never responds. */
  | { kind: 'silence' }
  /** The service handles the request, but the connection breaks before its response arrives. */
  | { kind: 'loseAnswer' }
  /**
   * The service handles the request, but too slowly for the GraphQL gateway in front of it, which
   * answers with an error.
   */
  | { kind: 'stopWaiting' }
  /** Breaks the connection before the service gets the request, as if there were no network. */
  | { kind: 'drop' };

/** Returns the faults for this request, and those left for the next one. */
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
