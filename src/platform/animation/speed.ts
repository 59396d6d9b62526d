import type { VectorAnimationProps } from './contract';

/** Both players count from the document's own frames a second. */
export const getSpeed = ({
  document,
  roundMs,
}: Pick<VectorAnimationProps, 'document' | 'roundMs'>) =>
  (((document.op - document.ip) / document.fr) * 1000) / roundMs;
