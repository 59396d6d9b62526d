import type { VectorAnimationProps } from './contract';

/** Both players measure speed relative to the document's frame rate. */
export const getSpeed = ({
  document,
  roundMs,
}: Pick<VectorAnimationProps, 'document' | 'roundMs'>) =>
  (((document.op - document.ip) / document.fr) * 1000) / roundMs;
